import QtQuick
import KCControls
import KCScreens
import KCSupport

/// Waits while the printer works on its ink cartridges.
KCInfoPage {
    id: root

    property alias text: label.text

    /// Given after the busy sign could be seen.
    signal start()

    function closeIf(isOver) {
        if (isOver)
            visible = false;
    }

    onPageShown: delay.start()
    onPageHidden: delay.stop()

    Timer {
        id: delay

        interval: 500
        onTriggered: root.start()
    }

    PopupWorkInProgress {
        y: -KCSettings.menuAreaHeight
        width: KCSize.screenWidth
        height: KCSize.screenHeight
        visible: root.visible
    }

    KCText {
        id: label

        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: KCStyle.largeSpacingSize }
        color: KCStyle.white
    }
}
