import QtQuick
import KCControls
import KCSupport
import KQPopupMessage

/// The application on the screen, one at a time. The home screen shows while there is none.
Item {
    id: root

    property Item application: null
    readonly property bool isOpen: application !== null
    property bool started: false

    function open(name, jump) {
        const apps = KQAppManager.installedApps;
        const row = apps.getAppIndex(name, nameColumn);
        if (row < 0)
            return;
        home();
        // The one that was left may have opened another.
        if (isOpen)
            return;
        KQPluginManager.loadAppPlugin(name);
        KCSettings.appName = name;
        KCSettings.jumpToAppArgs = jump;
        const opened = KCFunctional.loadComponent(KQAppManager.qmlUrlPrefix + apps.at(row, fileColumn), root);
        // It may have opened another one as it came.
        if (opened && isOpen)
            return remove(opened, name);
        if (!(opened instanceof Item)) {
            opened?.destroy();
            close(name);
            damaged.body = name;
            KQMessagePresenter.addMessageToQueue(damaged);
            return;
        }
        application = opened;
        if (opened.buttonPressed)
            opened.buttonPressed.connect(press);
        answerOf(() => opened.handleLaunchComplete?.());
        answerOf(() => opened.handlePostLaunch?.());
        leaveClosed();
    }

    /// Over what the application shows, if it can: the fields of a template keep their texts.
    function openQueue() {
        KCSettings.openKeyboard?.cancel();
        if (application?.openQueue)
            application.openQueue();
        else
            KCSettings.interrupt(() => open("Print", KCSettings.printQueueName));
    }

    function press(button) {
        if (button === KCSettings.backButton)
            back();
    }

    function back() {
        const left = application;
        if (KCSettings.openKeyboard)
            KCSettings.openKeyboard.cancel();
        // Who closes something on the page that holds the printer would else let it go.
        else if (KCSettings.isSameBack && KCSettings.holdingPage)
            return;
        // It may have opened another one.
        else if (isOpen && !answerOf(() => left.handleBack()) && application === left)
            home();
    }

    /// What the application answers; nothing when it fails, so that it can always be left.
    function answerOf(handler) {
        try {
            return handler();
        } catch (error) {
            console.warn(error);
        }
    }

    /// One that has closed itself, also by its Back, leaves nothing to see.
    function leaveClosed() {
        if (visible && isOpen && !application.visible)
            home();
    }

    /// A touch on Home, as on Back, tells that the user's hands are out of the printer. Nothing else does.
    function leave() {
        KCSettings.holdingPage?.handleBack?.();
        home();
    }

    function home() {
        if (!isOpen)
            return;
        const left = application;
        const name = KCSettings.appName;
        // First, since it may open another one as it is left.
        application = null;
        answerOf(() => left.handleHome());
        // Its pages have to hide while it is known who closes them, and it goes only later.
        left.visible = false;
        remove(left, name);
        // A page that went while it asked something could not take it back.
        KCSettings.doNotShowManualSetupWizard = false;
    }

    /// A page shows what its plug-in has made, so that closes behind it.
    function remove(page, name) {
        // Nobody is called when this object goes first.
        const close = root.close;
        page.Component.destruction.connect(() => Qt.callLater(close, name));
        page.destroy();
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

        function onVisibleChanged() {
            root.leaveClosed();
        }
    }

    Connections {
        target: printerScreen

        // Nothing entered from now on would reach the printer. The home screen says what to do.
        function onConnectedChanged() {
            if (printerScreen.lost)
                KCSettings.interrupt(root.home);
        }
    }

    Connections {
        target: KQGeneralInterface

        // It takes no value before the printer has answered.
        function onShowingHomeScreenChanged() {
            root.tellHomeScreen();
        }

        function onHomeScreenRequested() {
            KCSettings.interrupt(root.home);
        }

        function onJumpToMaintenanceChanged(value) {
            if (!value)
                return;
            KQGeneralInterface.jumpToMaintenance = false;
            KCSettings.interrupt(() => {
                // A maintenance page that closes takes the flag back.
                root.home();
                KCSettings.returnToHome = true;
                root.open("Settings", KCSettings.maintenanceMenuName);
            });
        }
    }

    Connections {
        target: KQRemoteControlInterface
        ignoreUnknownSignals: true

        function onRemoteOpenAppChanged(name) {
            // One that is open keeps what the user is entering.
            if (name !== "" && !(root.isOpen && KCSettings.appName === name))
                KCSettings.interrupt(() => root.open(name, ""));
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
