import KCSupport

/// The cross at the right end of a text field.
KCThreeStateButton {
    id: root

    property alias color: root.backgroundColor

    implicitWidth: KCStyle.touchTargetDimensionsMin
    implicitHeight: KCStyle.touchTargetDimensionsMin
    imageNormal: "qrc:/KCControls/images/cancel_icon.svg"
    imageSize: KCStyle.smallIconSize
    imageColor: KCStyle.darkerGray
}
