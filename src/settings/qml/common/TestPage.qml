import QtQuick
import KCControls
import KCSupport
import Settings

/// A page of the tabs "Test" and "Details": a title, a button, and free content beside them. It lies
/// over its menu, under the tabs.
KCPage {
    id: root

    property alias title: title
    property alias button: button
    readonly property real contentTop: title.y + title.height + KCStyle.normalSpacingSize

    signal buttonClicked()

    function setTitle(titleText) {
        title.text = titleText;
    }

    anchors { fill: parent; topMargin: DiagnosticsSettings.tabAreaClearanceMargin }

    KCText {
        id: title

        x: KCStyle.getOptimumSize(10, 30)
        y: KCSize.sizedWidth(10, 20)
        color: KCStyle.secondaryDarkBlue
        font { pixelSize: KCSize.sizedHeight(12, 21); bold: true }
    }

    KCDynamicButton {
        id: button

        anchors { right: parent.right; rightMargin: KCStyle.getOptimumSize(16, 30); bottom: parent.bottom; bottomMargin: KCStyle.largeSpacingSize }
        width: KCStyle.getOptimumSize(88, 120)
        height: KCStyle.getOptimumSize(34, 60)
        onClicked: root.buttonClicked()
    }
}
