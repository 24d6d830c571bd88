import QtQuick
import QtQuick.Templates as T
import KCControls
import KCSupport
import KQPopupMessage

/// The application on the screen, one at a time. The home screen shows while there is none. Where the user's hands are in
/// the printer, only the user leaves it.
Item {
    id: root

    property Item application: null
    readonly property bool isOpen: application !== null
    /// It lies over the application or the home screen, and neither knows of it.
    property bool showsQueue: false
    property bool started: false

    function open(name, jump) {
        const apps = KQAppManager.installedApps;
        const row = apps.getAppIndex(name, nameColumn);
        if (row < 0)
            return;
        home();
        KQPluginManager.loadAppPlugin(name);
        KCSettings.appName = name;
        KCSettings.jumpToAppArgs = jump;
        const opened = KCFunctional.loadComponent(KQAppManager.qmlUrlPrefix + apps.at(row, fileColumn), root);
        if (!opened) {
            close(name);
            damaged.body = name;
            KQMessagePresenter.addMessageToQueue(damaged);
            return;
        }
        application = opened;
        opened.buttonPressed?.connect(press);
        opened.handleLaunchComplete?.();
        opened.handlePostLaunch?.();
    }

    function press(button) {
        if (button === KCSettings.backButton)
            back();
    }

    function back() {
        if (showsQueue)
            showsQueue = false;
        else if (KCSettings.openKeyboard)
            KCSettings.openKeyboard.cancel();
        else if (isOpen && !printerScreen.closePopup(T.Overlay.overlay) && !application.handleBack?.())
            home();
    }

    /// A touch on Home, as on Back, tells that the user's hands are out of the printer. Nothing else does.
    function leave() {
        KCSettings.holdingPage?.handleBack?.();
        home();
    }

    function home() {
        showsQueue = false;
        if (!isOpen)
            return;
        const left = application;
        application = null;
        // A page shows what its plug-in has made, so that closes behind it. Nobody is called when this object goes first.
        const {close} = root;
        const name = KCSettings.appName;
        left.Component.destruction.connect(() => Qt.callLater(close, name));
        left.destroy();
        left.handleHome?.();
        // A page that went while it asked something could not take it back.
        KCSettings.doNotShowManualSetupWizard = false;
    }

    function close(name) {
        // What closes before the printer has answered never gets its values: it stays closed. And it may be
        // open again.
        if (printerScreen.connected && (!isOpen || KCSettings.appName !== name))
            KQPluginManager.appExited(name);
    }

    // Columns of the table of installed applications
    readonly property int nameColumn: 0
    readonly property int fileColumn: 4

    KQPopupMessage {
        id: damaged

        title: qsTr("Cannot open this application") + KQLanguageSupport.retranslate
        iconType: KQMessagePresenter.errorIcon()
        buttonType: KQMessagePresenter.oKButton()
    }

    function tellHomeScreen() {
        if (KQGeneralInterface.showingHomeScreen === isOpen)
            KQGeneralInterface.showingHomeScreen = !isOpen;
    }

    onIsOpenChanged: tellHomeScreen()
    Component.onCompleted: {
        if (printerScreen.startApplication)
            open(printerScreen.startApplication, "");
        started = true;
    }

    Connections {
        target: root.application

        // One that has closed itself leaves nothing to see.
        function onVisibleChanged() {
            if (!root.application.visible)
                root.home();
        }
    }

    Connections {
        target: printerScreen

        // Nothing entered from now on would reach the printer. The home screen says what to do.
        function onConnectedChanged() {
            if (printerScreen.lost)
                root.home();
        }
    }

    Connections {
        target: KQGeneralInterface

        // It takes no value before the printer has answered.
        function onShowingHomeScreenChanged() {
            root.tellHomeScreen();
        }

        function onHomeScreenRequested() {
            if (!KCSettings.holdingPage)
                root.home();
        }

        // Told twice where the screen has asked, the second time with a value of before.
        function onJumpToMaintenanceChanged() {
            if (!KQGeneralInterface.jumpToMaintenance)
                return;
            KQGeneralInterface.jumpToMaintenance = false;
            if (KCSettings.holdingPage)
                return;
            // A maintenance page that closes takes the flag back.
            root.home();
            KCSettings.returnToHome = true;
            root.open("Settings", KCSettings.maintenanceMenuName);
        }
    }

    Connections {
        target: KQRemoteControlInterface
        ignoreUnknownSignals: true

        function onRemoteOpenAppChanged(name) {
            // One that is open keeps what the user is entering.
            if (name !== "" && !(root.isOpen && KCSettings.appName === name) && !KCSettings.holdingPage)
                root.open(name, "");
        }
    }

    Connections {
        target: KQDisplayPreferences

        function onChangePrinterLanguageChanged(language) {
            KQLanguageSupport.changePrinterLanguage(language);
            // Else the same language would change nothing the next time.
            if (language !== "")
                KQDisplayPreferences.changePrinterLanguage = "";
        }
    }
}
