import QtQuick
import KCScreens
import KCSupport
import Settings

/// How bright the screen is and how it is turned.
MenuListSingleLine {
    id: root

    readonly property int brightness: 0
    readonly property int turning: 1

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/ScreenSettingsTitleAndIcon.qml")]
    model: [
        [brightness, qsTr("Adjust Brightness") + KQLanguageSupport.retranslate, KQFeatures.exists(KCFeatures.screenSettings)],
        [turning, qsTr("Rotate Display") + KQLanguageSupport.retranslate, KQFeatures.exists(KCFeatures.screenRotation)]
    ].filter(([, , isThere]) => isThere).map(([index, name]) => [index, name, ""])
    onSelected: index => subPages.open(index)

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: root.brightness, name: "BrightnessPage", url: Qt.resolvedUrl("BrightnessPage.qml") },
            { on: root.turning, name: "RotatePage", url: Qt.resolvedUrl("RotateScreenPage.qml") }
        ]
    }
}
