#pragma once

#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "properties/ZplHost.h"
#include "property/PrinterModel.h"

/// The way of a ZPL script to the printer. The application's scripts are laid out at 300 dpi, so
/// for each the user's resolution is put aside until it is printed. All but the making happens on
/// the GUI thread.
class ZPLPrintJobInterface : public PrinterModel {
public:
    static std::shared_ptr<ZPLPrintJobInterface>
    Create(const std::shared_ptr<PropertyManager> &manager,
           const std::shared_ptr<VOXLServerAgent> &client);
    virtual ~ZPLPrintJobInterface();

    std::string GetZplFormatPrefix() const { return formatPrefix->GetValue(); }
    std::string GetZplControlPrefix() const { return controlPrefix->GetValue(); }
    std::string GetZplDelimiter() const { return delimiter->GetValue(); }
    unsigned GetZplEmulatedDpi() const { return emulatedDpi->GetValue(); }

    /// Sends a whole job. Whether it prints shows only in the printer's properties.
    void Launch(const std::string &job);

    void PreZPLPrintjobSetup();
    void RestoreZplEmulatedDpi();

private:
    using PrinterModel::PrinterModel;

    // Bound now: at the first print they could hold up the GUI thread.
    const Bound<StringProperty> formatPrefix =
        Bind(ZplHost::PrintOperations::ZPLFormatCharacter.Needs(""));
    const Bound<StringProperty> controlPrefix =
        Bind(ZplHost::PrintOperations::ZPLControlCharacter.Needs(""));
    const Bound<StringProperty> delimiter =
        Bind(ZplHost::PrintOperations::ZPLDelimiterCharacter.Needs(""));
    const Bound<UInt32Property> emulatedDpi =
        Bind(ZplHost::PrintOperations::ZPLEmulatedDpi.Needs(""));
    const Bound<BoolProperty> jobPrintingComplete =
        Bind(FirmwareDriver::PrintOperations::JobPrintingComplete, true);
    /// While the printer has ours, else 0.
    const Bound<UInt32Property> usersDpi = Bind(Application::PrintOperations::ZplDpiBeforeStrip);
};
