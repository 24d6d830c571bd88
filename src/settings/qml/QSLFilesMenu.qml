import QtQuick
import KCScreens
import KCSupport
import Settings

/// The settings of QSL scripts.
MenuListSingleLine {
    id: root

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/QSLFilesTitleAndIcon.qml")]
    model: SettingsSettings.qslFilesList
    onSelected: index => subPages.open(index)
    onSwitchState: (position, state) => {
        if (position === SettingsSettings.mirrorPrint)
            KQMirrorPrint.enable = state === KCSettings.switchOn;
    }

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: SettingsSettings.scriptPrintOrientation, name: "ScriptPrintOrientation", url: Qt.resolvedUrl("ScriptPrintOrientationMenu.qml") }
        ]
    }
}
