#pragma once

#include "accessories/AccessoryRules.h"
#include "engine/TimeUtilities.h"
#include "media/ManualLabels.h"
#include "properties/Application.h"
#include "properties/FirmwareDriver.h"
#include "property/PrinterModel.h"

class MediaModel;
class ZPLPrintJobInterface;

/// What every test strip is made from. No getter asks the printer: each gives what is held here,
/// else what stands in its line. Lengths are in mils.
class TestStrip : public PrinterModel {
public:
    TestStrip(const std::shared_ptr<PropertyManager> &manager,
              const std::shared_ptr<VOXLServerAgent> &client, std::shared_ptr<MediaModel> media,
              std::shared_ptr<ZPLPrintJobInterface> sender)
        : PrinterModel(manager, client), media(std::move(media)), sender(std::move(sender)) {}

    std::shared_ptr<ZPLPrintJobInterface> GetZPLPrintJobInterface() const { return sender; }
    /// The printer has not taken the strip: it gets the user's resolution back.
    void TakeBack() const;

    static std::string GetDateTime() { return TimeUtilities::GetCurrentTimeStampString(2); }
    std::string GetProductName() const {
        return Held(FirmwareDriver::ProductInfo::ProductName, "NOT-SET");
    }
    std::string GetSerialNumber() const {
        return Held(FirmwareDriver::ProductInfo::PrinterSerialNumber, "NOT-SET");
    }
    std::string GetFirmwareVersion() const {
        return Held(FirmwareDriver::ProductInfo::ComponentVersion, "NOT-SET");
    }
    unsigned GetDotsPerInch() const { return Held(FirmwareDriver::General::DotsPerInch, 300); }
    std::string GetLanguage() const {
        return Held(Application::DisplayPreferences::Language, "english");
    }

    /// The width on which the printer lays out ZPL scripts.
    unsigned GetLabelWidthZpl() const;
    unsigned GetSubstrateHeight() const {
        return Held(FirmwareDriver::SubstratePrinterProperties::SubstrateHeight, 12000);
    }
    /// The user describes labels that the printer cannot recognise.
    bool IsSubstrateManual() const;
    bool IsManualLabelRollTypeContinuous() const {
        return IsManualRollType(ManualLabels::Continuous);
    }
    /// The height for which a strip is laid out.
    unsigned GetLabelHeight() const;

    /// An Accessory::Type.
    unsigned GetPostPrintAccessoryType() const {
        return Held(FirmwareDriver::AccessoryProperties::PostPrintAccessoryType, 0);
    }
    /// In its low 8 bits: 1 full, 2 half, 3 perforating cutter.
    unsigned GetEndCutterSubType() const {
        return Held(FirmwareDriver::AccessoryProperties::EndCutterSubType, 1);
    }
    bool IsCutterPresent() const { return Accessory::IsCutter(GetPostPrintAccessoryType()); }

    Bound<BoolProperty> isPrinting = Bind(FirmwareDriver::PrintOperations::IsPrinting);

protected:
    bool IsManualRollType(unsigned type) const;

private:
    const std::shared_ptr<MediaModel> media;
    const std::shared_ptr<ZPLPrintJobInterface> sender;
};
