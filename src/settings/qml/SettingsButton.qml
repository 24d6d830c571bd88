import QtQuick
import KCControls
import KCSupport
import Settings

/// Opens Settings from the home screen.
KCCommandButton {
    id: root

    readonly property string normalImage: "Settings/images/AppButton_78x78_Settings.svg"
    readonly property string downImage: "Settings/images/AppButton_78x78_Settings_f2.svg"
    readonly property bool passwordProtected: lock.passwordProtected

    textToDisplay: qsTr("Settings") + KQLanguageSupport.retranslate
    textObjectName: "Settings App Button"
    pages: [Qt.resolvedUrl("Settings.qml"), Qt.resolvedUrl("SettingsWorkspaceArea.qml"), Qt.resolvedUrl("TitleComponents/SettingsTitleAndIcon.qml")]
    // The first to ask for them makes the tables of all menus.
    onPagesAreReadChanged: SettingsSettings.settingsOrder()
    Component.onCompleted: setButtonImages("Settings", normalImage, downImage)

    PasswordLock {
        id: lock
    }

    KCAppIndicator {
        visible: root.passwordProtected
        imageSource: KCStyle.lockIcon
        iconType: KCSettings.iconInfo
        backgroundColor: KCStyle.transparent
    }
}
