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

    std::string GetZplFormatPrefix() const {
        return Held(ZplHost::PrintOperations::ZPLFormatCharacter, "^");
    }
    std::string GetZplControlPrefix() const {
        return Held(ZplHost::PrintOperations::ZPLControlCharacter, "~");
    }
    std::string GetZplDelimiter() const {
        return Held(ZplHost::PrintOperations::ZPLDelimiterCharacter, ",");
    }
    unsigned GetZplEmulatedDpi() const { return EmulatedDpi().GetValue(); }

    /// Sends a whole job. Whether it prints shows only in the printer's properties.
    void Launch(const std::string &job);

    void PreZPLPrintjobSetup();
    void RestoreZplEmulatedDpi();

private:
    ZPLPrintJobInterface(const std::shared_ptr<PropertyManager> &manager,
                         const std::shared_ptr<VOXLServerAgent> &client);

    /// Looked up for each job: the printer may offer it only since another model has waited for it.
    ExternalAppProperty<UInt32Property, unsigned> EmulatedDpi() const;

    const Bound<BoolProperty> jobPrintingComplete =
        Bind(FirmwareDriver::PrintOperations::JobPrintingComplete, true);
    /// While the printer has ours, else 0.
    const Bound<UInt32Property> dpiBeforeStrip =
        Bind(Application::PrintOperations::ZplDpiBeforeStrip);
};
