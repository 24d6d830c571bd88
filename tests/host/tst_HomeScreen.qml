import QtQuick
import KCSupport
import "../../host/screen"
import "../support"

TestScreen {
    id: screen

    /// What the program tells of itself.
    readonly property QtObject printerScreen: QtObject {
        readonly property bool connected: true
        readonly property bool lost: false

        function hasPage() { return false; }
    }

    Component {
        id: homeScreen

        HomeScreen {
            anchors.fill: parent
        }
    }

    PageTest {
        name: "HomeScreen"

        readonly property string labels: "FirmwareDriver/SubstratePrinterProperties/"
        readonly property string ribbon: "FirmwareDriver/RibbonPrinterProperties/"

        function test_suppliesAreNamedAsFarAsTheyAreKnown_data() {
            const { haldenMediaSupport: halden, inkjet, ribbonMemoryCell } = KCFeatures;
            const smart = 2, manual = 3;
            return [
                { tag: "smart", texts: ["LABEL", "70 %", "RIBBON", "60 %"] },
                { tag: "smart, while manual ones need no ribbon", features: [halden], mode: smart, method: KCSettings.directThermal, texts: ["LABEL", "70 %", "RIBBON", "60 %"] },
                { tag: "manual", features: [halden], mode: manual, method: KCSettings.thermalTransfer, texts: ["Labels without ID", "RIBBON", "60 %"] },
                { tag: "manual without ribbon", features: [halden], mode: manual, method: KCSettings.directThermal, texts: ["Labels without ID"] },
                { tag: "nothing known", names: ["---", "---"], texts: ["Labels without ID", "Ribbon without ID"] },
                { tag: "ink", features: [inkjet], texts: ["LABEL", "70 %"] },
                { tag: "ink and ribbon", features: [inkjet, ribbonMemoryCell], texts: ["LABEL", "70 %", "RIBBON", "60 %"] }
            ];
        }

        function test_suppliesAreNamedAsFarAsTheyAreKnown(row) {
            const { features = [], mode = 0, method = 0, names = ["LABEL", "RIBBON"] } = row;
            KQFeatures.present = features;
            Printer.set(labels + "SubstrateMode", mode);
            Printer.set(labels + "HaldenLabelThermalPrintingMethod", method);
            Printer.set(labels + "SubstratePartNumber", names[0]);
            Printer.set(labels + "SubstrateRemainingPercent", 70);
            Printer.set(ribbon + "RibbonPartNumber", names[1]);
            Printer.set(ribbon + "RibbonRemainingPercent", 60);
            Printer.set("FirmwareDriver/Error/RibbonIsInvalid", false);
            const home = createTemporaryObject(homeScreen, screen);
            const all = ["LABEL", "Labels without ID", "70 %", "RIBBON", "Ribbon without ID", "60 %"];
            compare(all.filter(text => findText(home, text)), row.texts);
        }
    }
}
