import QtQuick
import KCControls
import KCSupport

/// The popup of a wizard. Its steps lie in popupArea, between contentTop and contentBottom.
KCPage {
    id: root

    default property alias content: area.data
    property real popupAreaHeightFactor: 1
    property real popupAreaWidthFactor: 1
    property alias title: area.title
    property alias displayIconType: area.iconType
    property alias rightTitleComponent: area.rightTitleComponent
    readonly property Item popupArea: area
    readonly property alias contentTop: area.contentTop
    readonly property alias contentBottom: area.contentBottom

    color: KCStyle.transparent

    KCBackgroundDim {}

    KCPopupArea {
        id: area

        width: root.width * root.popupAreaWidthFactor
        height: root.height * root.popupAreaHeightFactor
    }
}
