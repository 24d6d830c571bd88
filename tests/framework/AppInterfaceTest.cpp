#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "framework/KQAppInterfaceBase.h"
#include "framework/KQDesign.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

using PrintEngine::TalvoConvertHelper::PageOrientation;
using PrintEngine::UDF::LabelPartZone;

struct OpenDesign : KQDesign {
    std::shared_ptr<PrintEngine::UDF::Design> getDesign() const override { return design; }
    std::shared_ptr<PrintEngine::UDF::Design> design;
};

/// An app fits its design to the labels in the printer.
class AppInterfaceTest : public QObject {
    Q_OBJECT

    static QList<double> Place(const LabelPartZone &zone) {
        return {zone.width, zone.height, zone.horizontalOffset, zone.verticalOffset};
    }

private slots:
    void DesignFitsTheLoadedLabels() {
        PrinterService printer;
        TestApplication application;
        const auto tell = [&printer](const std::string &group, const std::string &name,
                                     const std::string &value) {
            QVERIFY(printer.Set(ComponentIdentifiers::FirmwareDriver, group, name, value));
        };
        const std::string &labels = PropertyGroups::SubstratePrinterProperties;
        tell(labels, PropertyNames::SubstrateWidth, "4000");
        tell(labels, PropertyNames::SubstrateHeight, "2000");
        tell(labels, PropertyNames::SubstratePartsAcross, "3");
        tell(labels, PropertyNames::SubstrateHorizontalGap, "125");
        tell(labels, PropertyNames::SubstrateRotation, "90");

        KQAppInterfaceBase app;
        OpenDesign open;
        app.loadPartData(); // too early
        app.SetPropertyManager(application.manager);
        app.SetVOXLServerAgent(application.client);
        app.loadPartData();
        app.loadPartIntoDesign(nullptr);
        app.loadPartIntoDesign(&app);
        app.loadPartIntoDesign(&open);
        open.design = std::make_shared<PrintEngine::UDF::Design>();
        app.loadPartIntoDesign(&open);

        const auto &region = open.design->GetActiveRegion();
        QCOMPARE(region.width, 4.0);
        QCOMPARE(region.height, 2.0);
        QCOMPARE(region.pageProperties.columnsPerSheet, 3u);
        QCOMPARE(region.pageProperties.horizontalGap, 125.0);
        QCOMPARE(region.pageProperties.orientation, PageOrientation::Landscape);
        QCOMPARE(region.zones.size(), 1u);
        QCOMPARE(Place(region.zones[0]), QList<double>({4, 2, 0, 0}));

        const std::string second = "Substrate Area 1";
        tell(labels, PropertyNames::SubstrateNumberOfAreas, "3");
        tell("Substrate Area 0", PropertyNames::AreaIsPrintable, "false");
        tell("Substrate Area 2", PropertyNames::AreaIsPrintable, "false");
        tell(second, PropertyNames::AreaWidth, "1500");
        tell(second, PropertyNames::AreaHeight, "500");
        tell(second, PropertyNames::AreaHorizontalOffset, "250");
        tell(second, PropertyNames::AreaVerticalOffset, "750");
        tell(second, PropertyNames::AreaShape, "Circle");
        app.loadPartData();
        app.loadPartIntoDesign(&open);
        QCOMPARE(region.zones.size(), 1u);
        QCOMPARE(Place(region.zones[0]), QList<double>({1.5, 0.5, 0.25, 0.75}));
        QVERIFY(!region.zones[0].isRectangle);
    }
};

ZEKO_TEST_MAIN(QGuiApplication, AppInterfaceTest)
#include "AppInterfaceTest.moc"
