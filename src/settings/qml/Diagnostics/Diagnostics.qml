import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// What is wrong with this printer: a row of tabs, and under it the view of the current one.
KCDynamicAppSecondPage {
    id: root

    readonly property int systemViewValue: 1
    readonly property int errorLogViewValue: 2
    readonly property int sensorsViewValue: 3
    readonly property int testViewValue: 4
    readonly property int detailsViewValue: 5
    readonly property int rfidViewValue: 6
    property alias currentView: tabView.nextView
    readonly property url currentSource: (tabs.find(tab => tab.view === currentView) ?? tabs[0]).source
    /// Null while the page is hidden.
    property var view: null

    readonly property bool hasAccessory: KQFeatures.exists(KCFeatures.plugAndPlayAccessory)
    readonly property bool encodesTags: KQFeatures.exists(KCFeatures.rfidEncoderSupport) && KQRfidInterface.encodeRfidDataSupported === true
    /// The tab sets the antenna's power too. Who had to give the password for Diagnostics may do so.
    readonly property bool locksRfid: lock.guards("protectSettingRFID") && !lock.guards("protectSettingDiagnostics")
    readonly property var allTabs: SettingsSettings.translated([
        { view: systemViewValue, text: qsTranslate("Diagnostics", "System"), source: Qt.resolvedUrl("SystemView.qml") },
        { view: errorLogViewValue, text: qsTranslate("Diagnostics", "Errors"), source: Qt.resolvedUrl("ErrorView.qml") },
        { view: sensorsViewValue, text: qsTranslate("Diagnostics", "Sensors"), source: Qt.resolvedUrl("SensorsInfo.qml") },
        { view: testViewValue, text: qsTranslate("Diagnostics", "Test"), source: Qt.resolvedUrl(hasAccessory ? "TestMenu.qml" : "TestPrintView.qml") },
        { view: detailsViewValue, text: qsTranslate("Diagnostics", "Details"), source: Qt.resolvedUrl("DetailsMenu.qml"), absent: !hasAccessory },
        { view: rfidViewValue, text: qsTranslate("Diagnostics", "Rfid"), source: Qt.resolvedUrl("RfidView.qml"), absent: !encodesTags || locksRfid }
    ])
    readonly property var tabs: allTabs.filter(tab => !tab.absent)

    function showView() {
        hideView();
        if (currentView === errorLogViewValue)
            KQAnalyticsParser.readAllLogs();
        view = KCFunctional.loadComponent(currentSource, area) ?? null;
    }

    /// What the view has open goes with it, and gives the printer back at once.
    function hideView() {
        if (!view)
            return;
        view.handleHome?.();
        view.visible = false;
        view.destroy();
        view = null;
    }

    // The menus of the tabs answer false when they needed the key.
    function handleBack() {
        if (view?.handleBack?.() !== false)
            close();
        return true;
    }

    state: KCSettings.extendedState
    onCurrentSourceChanged: if (view) showView()
    onTabsChanged: if (!tabs.some(tab => tab.view === currentView)) currentView = systemViewValue
    leftTitleMenuModel: ["qrc:/Settings/TitleComponents/DiagnosticsTitleAndIcon.qml"]
    onPageShown: {
        KCSettings.doNotShowManualSetupWizard = true;
        KQAnalogSensorsInfoInterface.startMonitoringSensors();
        // The pages under "Details" show it.
        if (hasAccessory)
            KQPrinterConfigurationTestStrip.lookUp();
        showView();
    }
    onPageHidden: {
        KCSettings.doNotShowManualSetupWizard = false;
        KQAnalogSensorsInfoInterface.stopMonitoringSensors();
        hideView();
        KQAnalyticsParser.clear();
    }

    PasswordLock {
        id: lock
    }

    TabControl {
        id: tabView

        readonly property int tabSpacingSmall: 1
        readonly property int tabSpacingLarge: 5

        anchors { fill: parent; topMargin: root.appTitleBottom }
        tabSpacing: KCStyle.getOptimumSize(tabSpacingSmall, tabSpacingLarge)
        noDelay: true
        dataModel: root.tabs.map(tab => tab.text)
        viewsWithoutDelay: root.tabs.map(tab => tab.view)
        nextView: root.systemViewValue

        Item {
            id: area

            anchors.fill: parent
        }
    }
}
