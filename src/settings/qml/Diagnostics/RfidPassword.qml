import QtQuick
import KCControls
import KCSupport
import Settings

/// A password of a tag, with its name before it.
Row {
    id: root

    property string passwordName: ""
    property string passwordValue: ""
    /// The memory that the field edits.
    property int passwordBank: DiagnosticsSettings.invalidMemoryBank

    signal clicked()
    signal clear()

    width: parent ? parent.width : 0
    height: KCStyle.touchTargetDimensionsMin
    spacing: KCStyle.normalSpacingSize

    KCText {
        id: name

        anchors.verticalCenter: parent.verticalCenter
        width: Math.min(implicitWidth, root.width / 2)
        text: root.passwordName
        wrapMode: Text.WordWrap
        color: KCStyle.mainTextBlack
        font.pixelSize: KCStyle.standardFontSmallPixelSize
    }

    RfidDataBox {
        objectName: "password"
        width: root.width - name.width - root.spacing
        height: root.height
        text: root.passwordValue
        onClicked: root.clicked()
        onClear: root.clear()
    }
}
