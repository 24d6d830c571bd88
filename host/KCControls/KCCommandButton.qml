import QtQuick
import KCSupport

/// The button that opens an application from the home screen.
KCTouchTarget {
    id: root

    property string textToDisplay: ""
    property alias textObjectName: name.objectName
    property url normalImage: ""
    property url pressedImage: ""
    /// What the application loads by name when it opens.
    property alias pages: ahead.pages
    readonly property alias pagesAreRead: ahead.isRead

    /// The pictures lie in the application's resources.
    function setButtonImages(app, normal, pressed) {
        objectName = app;
        normalImage = KQAppManager.qmlUrlPrefix + normal;
        pressedImage = KQAppManager.qmlUrlPrefix + pressed;
    }

    implicitWidth: KCStyle.getOptimumSize(151, 304)
    implicitHeight: implicitWidth
    padding: KCStyle.normalSpacingSize

    background: Rectangle {
        radius: KCStyle.popupItemRadius
        color: root.drawnPressed ? KCStyle.buttonPressed : KCStyle.blue
    }

    KCReadAhead {
        id: ahead
    }

    // Drawn before the touch that shows it.
    KCIcon {
        visible: false
        size: picture.size
        file: ahead.isRead ? root.pressedImage : ""
        color: picture.color
    }

    Column {
        anchors { left: parent.left; right: parent.right; margins: root.padding; verticalCenter: parent.verticalCenter }
        spacing: KCStyle.normalSpacingSize

        KCIcon {
            id: picture

            anchors.horizontalCenter: parent.horizontalCenter
            // With many applications the buttons are too low for pictures.
            visible: file != "" && size >= KCStyle.smallIconSize
            size: Math.min(KCStyle.getOptimumSize(61, 112), root.availableHeight - name.height - parent.spacing)
            file: root.drawnPressed ? root.pressedImage : root.normalImage
            color: KCStyle.white
        }

        KCText {
            id: name

            width: parent.width
            text: root.textToDisplay
            horizontalAlignment: Text.AlignHCenter
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: KCStyle.detailTextPixelSize
            elide: Text.ElideRight
            color: KCStyle.white
            font { pixelSize: KCStyle.titleTextPixelSize; bold: true }
        }
    }
}
