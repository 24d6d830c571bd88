#include "framework/KQAppInterfaceBase.h"

#include "framework/KQDesign.h"
#include "media/MediaInterface.h"
#include "properties/FirmwareDriver.h"
#include "property/AskPrinter.h"

namespace Area = FirmwareDriver::SubstrateArea;
namespace Substrate = FirmwareDriver::SubstratePrinterProperties;

using PrintEngine::TalvoConvertHelper::Color;
using PrintEngine::TalvoConvertHelper::PageOrientation;
using PrintEngine::TalvoConvertHelper::GuidHelper::GenerateNewGuid;

static constexpr char Rectangle[] = "Rectangle";

void KQAppInterfaceBase::loadPartIntoDesign(QObject *design) const {
    const auto *open = dynamic_cast<KQDesign *>(design);
    if (const auto labels = open ? open->getDesign() : nullptr)
        part.LoadRegionFromPart(labels->GetActiveRegion());
}

/// What the printer doesn't tell leaves the value as it is.
template <typename P, typename V>
void KQAppInterfaceBase::Read(V &value, const PropertyRow<P> &row) const {
    value = AskPrinter(serverAgent, row, 1000).value_or(value);
}

void KQAppInterfaceBase::LoadPartFromPrinter() {
    if (!propertyManager || !serverAgent)
        return;
    ResetUnusedPartValues();

    const auto media = MediaInterface::Create(propertyManager, serverAgent);
    const double height = ConvertPartUnits(media->substrateHeight->GetValue());
    const double width = ConvertPartUnits(media->substrateWidth->GetValue());
    part.SetHeight(height);
    part.SetWidth(width);
    part.SetName(media->substratePartNumber->GetValue());
    part.SetIsContinuous(media->substrateIsContinuous->GetValue());
    part.SetWebWidth(ConvertPartUnits(media->substrateLinerWidth->GetValue()));
    part.SetColor(media->substrateLabelColor->GetValue());

    unsigned partsAcross = 1, horizontalGap = 0, rotation = 0;
    Read(partsAcross, Substrate::SubstratePartsAcross);
    Read(horizontalGap, Substrate::SubstrateHorizontalGap);
    Read(rotation, Substrate::SubstrateRotation);
    Read(substrateWNumber, Substrate::SubstrateWNumber);
    part.SetColumnsPerSheet(partsAcross);
    // The one length that stays in mils.
    part.SetGapHorizontal(horizontalGap);
    part.SetOutputOrientation(rotation == 90 ? PageOrientation::Landscape
                                             : PageOrientation::Portrait);
    LoadZones(width, height);
}

void KQAppInterfaceBase::LoadZones(double width, double height) {
    unsigned areas = 0;
    Read(areas, Substrate::SubstrateNumberOfAreas);
    part.ClearZones();
    if (areas == 0)
        AddZone(width, height, 0, 0, true);

    // An area that lacks a value takes that of the one before it.
    bool isPrintable = false;
    unsigned areaHeight = 0, areaWidth = 0, left = 0, top = 0;
    std::string shape = Rectangle;
    for (unsigned area = 0; area < areas; ++area) {
        const std::string group = "Substrate Area " + std::to_string(area);
        Read(isPrintable, Area::AreaIsPrintable.In(group));
        if (!isPrintable)
            continue;
        Read(areaHeight, Area::AreaHeight.In(group));
        Read(areaWidth, Area::AreaWidth.In(group));
        Read(shape, Area::AreaShape.In(group));
        Read(left, Area::AreaHorizontalOffset.In(group));
        Read(top, Area::AreaVerticalOffset.In(group));
        AddZone(ConvertPartUnits(areaWidth), ConvertPartUnits(areaHeight), ConvertPartUnits(left),
                ConvertPartUnits(top), shape == Rectangle);
    }
}

void KQAppInterfaceBase::AddZone(double width, double height, double left, double top,
                                 bool isRectangle) {
    part.AddZone({width, height, left, top, GenerateNewGuid(), "Zone 1", isRectangle});
}

void KQAppInterfaceBase::LoadDefaultPart() {
    part.SetWidth(1);
    part.SetHeight(1);
    part.SetWebWidth(1.2);
    part.SetColumnsPerSheet(1);
    part.SetColor(Color::CreateWhite().GetARGB());
    part.SetGapHorizontal(0);
    part.SetIsContinuous(false);
    part.SetIsDoubleSided(false);
    part.SetName("Sampel Label");
    part.SetOutputOrientation(PageOrientation::Portrait);
    part.ClearZones();
    AddZone(1, 1, 0, 0, true);
    substrateWNumber = 0;
}

void KQAppInterfaceBase::ResetUnusedPartValues() {
    part.SetGapVertical(0);
    part.SetIsDoubleSided(false);
    part.SetMarginLeft(0);
    part.SetMarginTop(0);
    part.SetRotation(0);
    part.SetUnPrintableLeft(0);
    part.SetUnPrintableTop(0);
    part.SetRowsPerSheet(1);
}

#include "moc_KQAppInterfaceBase.cpp"
