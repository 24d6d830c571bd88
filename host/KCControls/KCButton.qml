import QtQuick
import KCSupport

/// A button with a text.
KCTouchTarget {
    id: root

    property string textToDisplay: ""
    /// False: as high as its text, which then wraps.
    property bool fixedHeight: true
    /// For those beside the one that confirms or goes on.
    property bool isOutlined: false
    property color backgroundColor: isOutlined ? KCStyle.popupBtnText : KCStyle.popupButtonNormal
    property color textColor: isOutlined ? KCStyle.popupButtonNormal : KCStyle.popupBtnText
    property color borderColor: KCStyle.popupButtonNormal
    property int borderWidth: isOutlined ? KCStyle.failureHandlerButtonBorderWidth : 0
    readonly property color pressedColor: backgroundColor.hslLightness > 0.5 ? KCStyle.lightBackgroundButtonPress : KCStyle.buttonPressed

    implicitWidth: Math.max(KCStyle.getOptimumSize(88, 176), implicitContentWidth + 2 * padding)
    implicitHeight: fixedHeight ? KCStyle.touchTargetDimensionsMin
                                : Math.max(KCStyle.touchTargetDimensionsMin, implicitContentHeight + 2 * KCStyle.smallSpacingSize)
    padding: KCStyle.normalSpacingSize
    verticalPadding: 0

    background: Rectangle {
        radius: KCStyle.popupItemRadius
        color: !root.enabled ? KCStyle.disabledLightGray : root.drawnPressed ? root.pressedColor : root.backgroundColor
        border { width: root.enabled ? root.borderWidth : 0; color: root.borderColor }
    }

    contentItem: KCText {
        text: root.textToDisplay
        horizontalAlignment: Text.AlignHCenter
        verticalAlignment: Text.AlignVCenter
        wrapMode: root.fixedHeight ? Text.NoWrap : Text.WordWrap
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: KCStyle.detailTextPixelSize
        elide: Text.ElideRight
        color: root.enabled ? root.textColor : KCStyle.buttonTextDisabled
        font.bold: true
    }
}
