import QtQuick
import Settings

SettingsWorkspaceArea {
    topAnchor: parent.top
    Component.onCompleted: loadKeyboard(checkingPassword)
}
