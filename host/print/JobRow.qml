import QtQuick
import KCControls
import KCSupport

/// A stored job in the list.
KCTouchTarget {
    id: root

    required property string path
    /// Where it stands among the stored jobs now.
    required property int place
    property string name: ""
    property string folder: ""
    property string label: ""
    property bool isOnStick: false
    property bool isTemplate: false
    property bool canPrint: true
    property bool isQueued: false

    readonly property var jobs: KQStoredPrintJobsManager
    readonly property string roll: jobs.object.mediaPartNumberAt(place)

    signal printed()

    implicitHeight: KCStyle.menuDoubleRowHeight

    KCIcon {
        x: KCStyle.largeSpacingSize
        anchors.verticalCenter: parent.verticalCenter
        visible: root.isOnStick
        file: visible ? "qrc:/KCControls/images/usb_stick.svg" : ""
    }

    Column {
        anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: picture.left; rightMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }

        KCNameText {
            width: parent.width
            name: root.folder === "" ? root.name : `${root.name}  \u00b7  ${root.folder}`
            color: KCStyle.menuFirstLineText
        }

        KCText {
            width: parent.width
            visible: text !== ""
            text: [root.isTemplate ? qsTr("Template") + KQLanguageSupport.retranslate : KCCurrentJob.labelsText(root.jobs.object.numOfLabelsAt(root.place)), root.roll].filter(part => part !== "").join("  \u00b7  ")
            elide: Text.ElideMiddle
            color: KCStyle.darkerGray
            font.pixelSize: KCStyle.detailTextPixelSize
        }
    }

    SmallPicture {
        id: picture

        anchors { right: button.left; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
        file: root.label
    }

    PictureButton {
        id: button

        objectName: "print"
        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
        visible: !root.isQueued
        enabled: root.isTemplate || root.canPrint
        picture: root.isTemplate ? "qrc:///Settings/images/pen.svg" : "qrc:/KCControls/images/printer.svg"
        onClicked: root.printed()
        // Taken apart from clicks, so that a double tap on a file of the stick prints one label.
        onDoubleClicked: {}
    }

    KCText {
        anchors.fill: button
        visible: root.isQueued
        horizontalAlignment: Text.AlignHCenter
        verticalAlignment: Text.AlignVCenter
        text: root.isQueued ? qsTr("In Queue") + KQLanguageSupport.retranslate : ""
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: KCStyle.detailTextPixelSize
        color: KCStyle.darkerGray
    }

    KCMenuItemDivider {
        anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: parent.right; bottom: parent.bottom }
    }
}
