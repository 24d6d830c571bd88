import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// The main menu, its pages and the password that guards them. A guarded page is opened at once, but
/// lies under the blocker until the password is given.
MenuListSingleLine {
    id: root

    property var topAnchor

    readonly property bool anyIndividualSettingsProtected: lock.anyIndividualSettingsProtected
    readonly property bool passwordProtected: lock.passwordProtected
    readonly property bool passwordProtectAbout: lock.guards("protectSettingAbout")
    readonly property bool passwordProtectSystemConfiguration: lock.guards("protectSettingSystemConfiguration")
    readonly property bool passwordProtectPrintAdjustments: lock.guards("protectSettingPrintAdjustments")
    readonly property bool passwordProtectPrintQueue: lock.guards("protectSettingPrintQueue")
    readonly property bool passwordProtectConnection: lock.guards("protectSettingConnection")
    readonly property bool passwordProtectDisplay: lock.guards("protectSettingDisplay")
    readonly property bool passwordProtectExternalHardware: lock.guards("protectSettingExternalHardware")
    readonly property bool passwordProtectMaintenance: lock.guards("protectSettingMaintenance")
    readonly property bool passwordProtectDiagnostics: lock.guards("protectSettingDiagnostics")
    readonly property bool passwordProtectNotifications: lock.guards("protectSettingNotifications")
    readonly property bool passwordProtectZPL: lock.guards("protectSettingZPL")
    readonly property bool passwordProtectRFID: lock.guards("protectSettingRFID")
    readonly property bool passwordProtectPrinterPassword: KQGeneralInterface.adminPasswordEnabled && anyIndividualSettingsProtected

    readonly property string sysInfoPage: "sysInfoPage"
    readonly property string printerConfigMenu: "printerConfigMenu"
    readonly property string printingSettingsMenu: "printingSettingsMenu"
    readonly property string manualPrintQueuePage: "manualPrintQueuePage"
    readonly property string connectionMenu: "connectionMenu"
    readonly property string dateTimePage: "dateTimePage"
    readonly property string screenMenu: "screenMenu"
    readonly property string externalHardwareMenu: "externalHardware"
    readonly property string maintenancePage: "maintenancePage"
    readonly property string diagnosticsPage: "diagnosticsPage"
    readonly property string notificationsPage: "notificationsPage"
    readonly property string zplSettingsPage: "ZPLSettings"
    readonly property string printerPassword: "PrinterPasswordMenu"
    readonly property string forgotPassword: "ForgotPasswordMenu"
    readonly property string rfidEncoderMenu: "rfidEncoderMenu"

    // What the keyboard enters
    readonly property int checkingPassword: 0
    readonly property int enteringPassword: 1
    readonly property int confirmingPassword: 2
    readonly property int enteringPrinterKey: 3
    property int keyboardMode: checkingPassword
    readonly property var kbd: keyboard.item
    readonly property alias isLocked: blocker.enabled

    readonly property string bullet: "\u2022  "
    readonly property string matches: bullet + qsTr("Valid") + KQLanguageSupport.retranslate
    readonly property string doesNotMatch: bullet + qsTr("Invalid") + KQLanguageSupport.retranslate
    readonly property string lengthWithinBounds: bullet + qsTr("Between 8 and 12 characters") + KQLanguageSupport.retranslate
    readonly property string oneLetter: bullet + qsTr("At least one lower or upper case letter") + KQLanguageSupport.retranslate
    readonly property string oneDigit: bullet + qsTr("At least one number") + KQLanguageSupport.retranslate

    /// The end of the serial number, that a printer key must have too.
    property string testingKey: ""
    property bool passwordResetConfirmed: false
    /// By the user, since Settings was opened.
    property bool isPasswordGiven: false

    readonly property var guards: ({
        [SettingsSettings.sysInfo]: passwordProtectAbout,
        [SettingsSettings.printerConfig]: passwordProtectSystemConfiguration,
        [SettingsSettings.printing]: passwordProtectPrintAdjustments,
        [SettingsSettings.printQueue]: passwordProtectPrintQueue,
        [SettingsSettings.connection]: passwordProtectConnection,
        [SettingsSettings.screen]: passwordProtectDisplay,
        [SettingsSettings.externalHardware]: passwordProtectExternalHardware,
        [SettingsSettings.diagnostics]: passwordProtectDiagnostics,
        [SettingsSettings.notifications]: passwordProtectNotifications,
        [SettingsSettings.zplSettings]: passwordProtectZPL,
        [SettingsSettings.printerPassword]: passwordProtectPrinterPassword,
        [SettingsSettings.rfidEncoderMenu]: passwordProtectRFID,
        [KCSettings.connectionMenuName]: passwordProtectConnection,
        [KCSettings.rfidMenuName]: passwordProtectRFID,
        [KCSettings.setDateTimeMenuName]: passwordProtectSystemConfiguration,
        [KCSettings.maintenanceMenuName]: passwordProtectMaintenance,
        [KCSettings.labelSensorCalibrationMenuName]: passwordProtectSystemConfiguration
    })

    signal confirmPasswordSuccess()

    function lastN(input, n) {
        return input.slice(-n);
    }

    function hasAlpha(input) {
        return /[a-zA-Z]/.test(input);
    }

    function hasDigit(input) {
        return /[0-9]/.test(input);
    }

    function isPasswordValid(input) {
        return KQGeneralInterface.isPasswordValid(input);
    }

    function constructSettingsMenuItems() {
        return SettingsSettings.settingsOrder().map(entry => {
            const row = [...SettingsSettings.settingsList[entry]];
            row[KCSettings.menuItemShowPadlockIndex] = guards[entry];
            return row;
        });
    }

    /// Takes the button index of an entry or the name of a jump.
    function openPage(index) {
        const page = subPages.open(index);
        // Another program may have locked all of Settings while they stood open.
        if (page)
            protectMenuItem(guards[index] || passwordProtected && !isPasswordGiven);
        return page;
    }

    function loadKeyboard(mode) {
        keyboardMode = mode;
        if (!kbd)
            keyboard.setSource(Qt.resolvedUrl("Passwords/PasswordKeyboard.qml"), { menu: root });
        kbd.visible = true;
        if (mode === checkingPassword)
            blocker.enabled = true;
    }

    /// The new password was entered once. It must not be asked for again after its page has gone.
    function dropNewPassword() {
        kbd?.dropNewPassword();
    }

    function protectMenuItem(flag) {
        if (flag)
            loadKeyboard(checkingPassword);
    }

    function onPasswordConfirmed() {
        isPasswordGiven = true;
        blocker.enabled = false;
    }

    function onPasswordCancelled() {
        // Under the lock of all of Settings, Back must leave it and not only the page that a jump opened.
        if (passwordProtected)
            handleHome();
        (parent as KCDynamicAppMain).buttonPressed(KCSettings.backButton);
    }

    function showForgotPassword() {
        const isNew = !dynamicItem(forgotPassword);
        const page = subPages.open(SettingsSettings.forgotPassword);
        if (!page)
            return;
        kbd.visible = false;
        passwordResetConfirmed = false;
        page.z = blocker.z + 1;
        if (isNew) {
            confirmPasswordSuccess.connect(page.onConfirmPasswordSuccess);
            page.closed.connect(onForgotPasswordClose);
        }
    }

    function onForgotPasswordClose() {
        if (!passwordResetConfirmed)
            onPasswordCancelled();
    }

    function handlePostLaunch() {
        if (passwordProtected && visible && keyboard.visible)
            loadKeyboard(checkingPassword);
    }

    function handleBack() {
        const used = dynamicItemVisible(forgotPassword) ? dynamicItem(forgotPassword).handleBack() : subPages.back();
        // The blocker goes with the page that it guards.
        if (!passwordProtected && !subPages.isOpen())
            blocker.enabled = false;
        return used;
    }

    function handleHome() {
        subPages.home();
        // Also when it is hidden: it keeps a state until then.
        dynamicItem(notificationsPage)?.handleHome();
    }

    function close() {
        handleHome();
    }

    anchors { top: topAnchor; left: KCFunctional.anchorLeft(parent); right: KCFunctional.anchorRight(parent); bottom: KCFunctional.anchorBottom(parent) }
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/SettingsTitleAndIcon.qml")]
    icons: ({
        [SettingsSettings.sysInfo]: "qrc:/KCControls/images/info_button.svg",
        [SettingsSettings.printerConfig]: SettingsSettings.path + "ic_system_configuration.svg",
        [SettingsSettings.printing]: SettingsSettings.printAdjustmentsTitleIcon,
        [SettingsSettings.printQueue]: SettingsSettings.path + "ic_print_queue.svg",
        [SettingsSettings.connection]: SettingsSettings.path + "ic_connection.svg",
        [SettingsSettings.screen]: SettingsSettings.path + "ic_screen_page.svg",
        [SettingsSettings.externalHardware]: SettingsSettings.path + "ic_keyboard.svg",
        [SettingsSettings.diagnostics]: SettingsSettings.path + "ic_title_diagnostics.svg",
        [SettingsSettings.notifications]: SettingsSettings.path + "ic_title_notifications.svg",
        [SettingsSettings.zplSettings]: SettingsSettings.path + "ic_zpl.svg",
        [SettingsSettings.printerPassword]: KCStyle.lockIcon,
        [SettingsSettings.rfidEncoderMenu]: SettingsSettings.path + "ic_rfid.svg",
        [SettingsSettings.manageFiles]: SettingsSettings.path + "ic_manage_files.svg"
    })
    model: constructSettingsMenuItems()
    onSelected: index => openPage(index)
    Component.onCompleted: {
        protectMenuItem(passwordProtected);
        if (openPage(KCSettings.jumpToAppArgs))
            KCSettings.jumpToAppArgs = "";
    }

    PasswordLock {
        id: lock
    }

    // What was opened before the printer told its locks may be locked. It shows what the printer never
    // said, and must store none of it.
    Connections {
        target: KQGeneralInterface

        function onLocksTold() {
            if (root.isLocked || !root.passwordProtected && !root.guards[subPages.openRow()?.on])
                return;
            root.forget();
            KQGeneralInterface.jumpToHomeScreen = true;
        }
    }

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: SettingsSettings.sysInfo, name: root.sysInfoPage, url: "qrc:/KCScreens/SysInfoPage.qml" },
            { on: SettingsSettings.printerConfig, name: root.printerConfigMenu, url: Qt.resolvedUrl("PrinterConfigMenu.qml") },
            { on: SettingsSettings.printQueue, name: root.manualPrintQueuePage, url: Qt.resolvedUrl("ManualPrintQueuePage.qml") },
            { on: SettingsSettings.printing, name: root.printingSettingsMenu, url: Qt.resolvedUrl("PrintingSettingsMenu.qml") },
            { on: SettingsSettings.connection, name: root.connectionMenu, url: Qt.resolvedUrl("ConnectionMenu.qml") },
            { on: KCSettings.connectionMenuName, name: root.connectionMenu, url: Qt.resolvedUrl("ConnectionMenu.qml") },
            { on: KCSettings.setDateTimeMenuName, name: root.dateTimePage, url: Qt.resolvedUrl("SetDateTimePage.qml") },
            { on: KCSettings.labelSensorCalibrationMenuName, name: "labelSensorCalibration", url: Qt.resolvedUrl("LabelSensorCalibration.qml") },
            { on: SettingsSettings.screen, name: root.screenMenu, url: Qt.resolvedUrl("ScreenSettingsMenu.qml") },
            { on: SettingsSettings.externalHardware, name: root.externalHardwareMenu, url: Qt.resolvedUrl("ExternalHardwareMenu.qml") },
            { on: KCSettings.maintenanceMenuName, name: root.maintenancePage, url: Qt.resolvedUrl("Maintenance/MaintenancePage.qml") },
            { on: SettingsSettings.diagnostics, name: root.diagnosticsPage, url: Qt.resolvedUrl("Diagnostics/Diagnostics.qml") },
            { on: SettingsSettings.notifications, name: root.notificationsPage, url: Qt.resolvedUrl("Notifications.qml") },
            { on: SettingsSettings.zplSettings, name: root.zplSettingsPage, url: Qt.resolvedUrl("ZPLSettingsMenu.qml") },
            { on: SettingsSettings.printerPassword, name: root.printerPassword, url: Qt.resolvedUrl("Passwords/PrinterPasswordMenu.qml") },
            { on: SettingsSettings.forgotPassword, name: root.forgotPassword, url: Qt.resolvedUrl("Passwords/ForgotPasswordMenu.qml") },
            { on: SettingsSettings.rfidEncoderMenu, name: root.rfidEncoderMenu, url: Qt.resolvedUrl("RfidEncoderMenu.qml"),
              ahead: () => SettingsSettings.encodesRfid() && RfidEncoderSettings.rfidEncoderMenuList },
            { on: KCSettings.rfidMenuName, name: root.rfidEncoderMenu, url: Qt.resolvedUrl("RfidEncoderMenu.qml") }
        ]
    }

    KCBackgroundDim {
        id: blocker

        objectName: "blocker"
        enabled: false
        visible: enabled
        z: KCSettings.zOrderAlwaysOnTop + 1
        onClicked: root.loadKeyboard(root.checkingPassword)
    }

    // Between a new password and its confirmation, nothing is to be touched.
    KCTouchShield {
        z: keyboard.z
        visible: root.kbd?.awaitsConfirmation ?? false
    }

    Loader {
        id: keyboard

        anchors.fill: parent
        z: blocker.z + 2
    }
}
