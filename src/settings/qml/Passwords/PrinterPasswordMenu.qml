import QtQuick
import KCScreens
import KCSupport
import Settings

/// Switches the protection by the administrator password on and off. Without a valid password there
/// is none: it is off again when the page is left.
MenuListSingleLine {
    id: root

    readonly property SettingsWorkspaceArea menu: parent as SettingsWorkspaceArea
    readonly property bool enablePassword: KQGeneralInterface.adminPasswordEnabled

    function loadKeyboard(mode) {
        menu.loadKeyboard(mode);
    }

    function isPasswordValid(text) {
        return menu.isPasswordValid(text);
    }

    function constructItems() {
        const [toggle, ...others] = SettingsSettings.printerPasswordList;
        const [button, name] = toggle;
        return [[button, name, enablePassword], ...(enablePassword ? others : [])];
    }

    /// Leaves neither a password nor a guarded page behind. Another program that only switches the
    /// protection off for a while keeps them.
    function removeProtection() {
        KQGeneralInterface.adminPasswordEnabled = false;
        // Without a printer it stays on.
        if (enablePassword)
            return;
        KQGeneralInterface.setAdminPassword("");
        for (const flag of lock.flags)
            KQGeneralInterface[flag] = false;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/PrinterPasswordTitleAndIcon.qml")]
    model: constructItems()
    onEnablePasswordChanged: if (!enablePassword) menu?.dropNewPassword()
    onSwitchState: (position, state) => {
        if (state === KCSettings.switchOn)
            KQGeneralInterface.adminPasswordEnabled = true;
        else
            removeProtection();
        // Without a printer the switch goes back.
        refresh();
    }
    onSelected: index => {
        if (index === SettingsSettings.printerPasswordSet)
            loadKeyboard(menu.enteringPassword);
        else
            subPages.open(index);
    }
    onPageHidden: {
        menu?.dropNewPassword();
        // Who has not given the password leaves it as it is.
        if (enablePassword && !KQGeneralInterface.isAdminPasswordValid() && !menu?.isLocked)
            removeProtection();
    }

    PasswordLock {
        id: lock
    }

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: SettingsSettings.printerPasswordAdvancedSettings, name: "PrinterPasswordAdvancedSettings", url: Qt.resolvedUrl("PrinterPasswordAdvancedSettings.qml") }
        ]
    }
}
