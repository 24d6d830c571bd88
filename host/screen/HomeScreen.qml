pragma ComponentBehavior: Bound
import QtQuick
import KCSupport
import KCControls

/// The printer at a glance, and the buttons of its applications.
Item {
    id: root

    /// A GuidedSetup for which the printer still waits, or null.
    property var unfinishedSetup: null

    /// What a printer tells that knows nothing of its supplies
    readonly property string unknownName: "---"
    /// How manual labels are printed the user tells, and only he.
    readonly property bool printsWithoutRibbon: KCDisplayValues.isLabelManual()
        ? KQHaldenMediaInterface.thermalPrintingMethod === KCSettings.directThermal : KQMediaInterface.substrateIsDirectThermal

    signal opened(string name)

    // An application may have come since, or with a stick.
    onVisibleChanged: if (visible) KQAppManager.refreshAppsDetails()

    Connections {
        target: KQStoredPrintJobsManager

        function onExternalUSBAvailableChanged() {
            if (root.visible)
                KQAppManager.refreshAppsDetails();
        }
    }

    Rectangle {
        anchors { fill: parent; margins: KCStyle.largeSpacingSize; rightMargin: launchers.width + 2 * KCStyle.largeSpacingSize }
        radius: KCStyle.popupItemRadius
        color: KCStyle.white

        Column {
            id: bands

            readonly property real bandHeight: height / 3

            anchors { fill: parent; leftMargin: KCStyle.largeSpacingSize; rightMargin: KCStyle.largeSpacingSize }

            HomeState {
                width: parent.width
                height: bands.bandHeight
                onClicked: KCSettings.queueWanted()
            }

            KCText {
                width: parent.width
                visible: !printerScreen.connected
                leftPadding: KCStyle.standardIconSize + KCStyle.normalSpacingSize
                text: (printerScreen.lost ? qsTr("Switch the printer off and on.") : qsTr("Wait until the printer has started.")) + KQLanguageSupport.retranslate
                wrapMode: Text.Wrap
                color: KCStyle.mainTextBlack
            }

            SupplyBand {
                // Labels that do not tell what they are have no name, and nobody counts them.
                readonly property bool hasId: !KCDisplayValues.isLabelManual() && KQMediaInterface.mediaName !== root.unknownName

                width: parent.width
                height: bands.bandHeight
                visible: printerScreen.connected
                picture: "qrc:/KCControls/images/label.svg"
                isLoaded: KQMediaInterface.mediaExists
                name: (!isLoaded ? qsTr("No Labels") : hasId ? KQMediaInterface.mediaName : qsTr("Labels without ID")) + KQLanguageSupport.retranslate
                remaining: hasId ? KQMediaInterface.mediaRemaining : -1
                notice: root.unfinishedSetup?.notice ?? ""
                onClicked: root.unfinishedSetup.open()
            }

            SupplyBand {
                readonly property bool hasId: !KCDisplayValues.isRibbonManual() && KQRibbonInterface.ribbonName !== root.unknownName

                width: parent.width
                height: bands.bandHeight
                // Some printers with ink can also take a ribbon.
                visible: printerScreen.connected && !root.printsWithoutRibbon
                    && (!KQFeatures.exists(KCFeatures.inkjet) || KQFeatures.exists(KCFeatures.ribbonMemoryCell))
                picture: "qrc:/KCControls/images/ribbon.svg"
                isLoaded: !KQRibbonInterface.ribbonIsInvalid
                name: (!isLoaded ? qsTr("No Readable Ribbon") : hasId ? KQRibbonInterface.ribbonName : qsTr("Ribbon without ID")) + KQLanguageSupport.retranslate
                remaining: hasId ? KQRibbonInterface.ribbonRemaining : -1
            }
        }
    }

    // They share the height, from the fourth on in two columns.
    Grid {
        id: launchers

        // Columns of the table of installed applications
        readonly property int nameColumn: 0
        readonly property int buttonColumn: 3
        // Their rows there
        readonly property var rows: Array.from({ length: KQAppManager.visibleAppsCount }, (_, row) => row).filter(row =>
            KQAppManager.installedApps.at(row, nameColumn) !== "Print" || KQFeatures.exists(KCFeatures.storedPrintJobs))
        // Only the printer can do it.
        readonly property bool hasMaintenance: printerScreen.connected
            && (KQMaintenanceConfigParser.hasCleaningConfiguration() || KQMaintenanceConfigParser.hasPartReplacementConfiguration()
                || KQMaintenanceConfigParser.hasCleanInkCartridgesConfiguration() || KQMaintenanceConfigParser.hasAlignPrintheadConfiguration()
                || KQMaintenanceConfigParser.hasPrintTestLabelConfiguration())
        readonly property int count: rows.length + (hasMaintenance ? 1 : 0)
        readonly property real buttonWidth: (width - (columns - 1) * spacing) / columns
        readonly property int lines: Math.ceil(count / columns)
        readonly property real buttonHeight: (height - (lines - 1) * spacing) / lines

        anchors { top: parent.top; bottom: parent.bottom; right: parent.right; margins: KCStyle.largeSpacingSize }
        width: columns > 1 ? KCStyle.getOptimumSize(220, 430) : KCStyle.getOptimumSize(150, 304)
        // A page that opens before the printer has answered would ask it in vain.
        visible: printerScreen.connected
        columns: count > 3 ? 2 : 1
        spacing: KCStyle.normalSpacingSize

        Repeater {
            model: launchers.rows.length

            Loader {
                required property int index
                readonly property int row: launchers.rows[index] ?? -1
                readonly property string name: KQAppManager.installedApps.at(row, launchers.nameColumn)

                width: launchers.buttonWidth
                height: launchers.buttonHeight
                source: {
                    const file = KQAppManager.installedApps.at(row, launchers.buttonColumn);
                    return printerScreen.hasPage(file) ? KQAppManager.qmlUrlPrefix + file : "qrc:/KCControls/KCCommandButton.qml";
                }
                onLoaded: {
                    item.clicked.connect(() => root.opened(name));
                    // Another application may take its place.
                    if (item.textToDisplay === "")
                        item.textToDisplay = Qt.binding(() => name);
                }
            }
        }

        KCCommandButton {
            readonly property string picture: "Settings/images/Maintenance_TalvoBlue_48dp.svg"

            width: launchers.buttonWidth
            height: launchers.buttonHeight
            visible: launchers.hasMaintenance
            textToDisplay: qsTr("Maintenance") + KQLanguageSupport.retranslate
            onClicked: KQGeneralInterface.jumpToMaintenance = true
            Component.onCompleted: setButtonImages("Maintenance", picture, picture)
        }
    }
}
