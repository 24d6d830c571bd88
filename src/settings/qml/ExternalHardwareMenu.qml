import QtQuick
import KCScreens
import Settings

/// What can be plugged into the printer.
MenuListSingleLine {
    id: root

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/ExternalHardwareTitleAndIcon.qml")]
    model: ExternalHardwareSettings.hardwareList
    onSelected: index => subPages.open(index)

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: ExternalHardwareSettings.keyboard, name: "Keyboard", url: Qt.resolvedUrl("OSKeyboardLayoutMenu.qml") }
        ]
    }
}
