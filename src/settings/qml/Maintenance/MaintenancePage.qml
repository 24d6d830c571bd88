import KCScreens
import KCSupport
import Settings

/// Leads through cleaning and part replacement. The configuration of the printer says what there is.
MenuListSingleLine {
    id: root

    readonly property int cleanPage: 0
    readonly property int replacePage: 1

    function constructItems() {
        // The configuration may list what this printer can't do.
        const withInk = button => KQFeatures.exists(KCFeatures.inkjet) ? button : KCSettings.menuNoButtonIndex;
        return SettingsSettings.translated([
            [cleanPage, qsTr("Cleaning"), KQMaintenanceConfigParser.hasCleaningConfiguration()],
            [replacePage, qsTr("Part Replacement"), KQMaintenanceConfigParser.hasPartReplacementConfiguration()],
            [withInk(KCSettings.menuButtonCleanInkCartridgesIndex), qsTr("Clean Ink Cartridges"), KQMaintenanceConfigParser.hasCleanInkCartridgesConfiguration()],
            [withInk(KCSettings.menuButtonIndex), qsTr("Align Ink Cartridges"), KQMaintenanceConfigParser.hasAlignPrintheadConfiguration()],
            [KCSettings.menuButtonPrintTestLabelIndex, qsTr("Print Test Label"), KQMaintenanceConfigParser.hasPrintTestLabelConfiguration()]
        ]).filter(([, , isThere]) => isThere).map(([index, name]) => [index, name, ""]);
    }

    function handleBack() {
        if (subPages.back())
            return true;
        const isForHost = KCSettings.returnToHome;
        close();
        return !isForHost;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/MaintenanceTitleAndIcon.qml")]
    model: constructItems()
    onPageHidden: KCSettings.returnToHome = false
    onSelected: index => {
        // In all other rows the printer moves.
        if (![cleanPage, replacePage].includes(index) && headOpenMessage.stops())
            return;
        if (index === KCSettings.menuButtonPrintTestLabelIndex)
            testLabel.visible = true;
        else if (index === KCSettings.menuButtonCleanInkCartridgesIndex)
            // None of the table: Back leaves the menu together with it.
            showDynamicItem(index, Qt.resolvedUrl("RunCleanPrintheads.qml"), root);
        else
            subPages.open(index);
    }

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: root.cleanPage, name: root.cleanPage, url: Qt.resolvedUrl("PartCleaningPage.qml") },
            { on: root.replacePage, name: root.replacePage, url: Qt.resolvedUrl("PartReplacementPage.qml") },
            { on: KCSettings.menuButtonIndex, name: KCSettings.menuButtonIndex, url: Qt.resolvedUrl("AlignPrinthead.qml") }
        ]
    }

    PrintTestLabel {
        id: testLabel
    }

    PrintheadQuestion {
        id: headOpenMessage

        title: qsTr("Maintenance") + KQLanguageSupport.retranslate
    }
}
