import QtQuick
import KCControls

/// A page with a title and at most one button beside it.
KCPage {
    id: root

    property string title: ""
    property url titleIcon: "qrc:/KCControls/images/printer.svg"
    property bool showsTitle: true
    property url buttonPicture: ""
    property bool buttonWorks: true
    default property alias content: area.data

    signal buttonClicked()

    KCTitleBar {
        id: titleBar

        page: root
        visible: root.showsTitle
        leftModel: ["qrc:/KCScreens/ScreenTitle.qml"]
        rightModel: root.buttonPicture == "" ? [] : [Qt.resolvedUrl("TitleButton.qml")]
    }

    Item {
        id: area

        anchors { top: root.showsTitle ? titleBar.bottom : parent.top; left: parent.left; right: parent.right; bottom: parent.bottom }
    }
}
