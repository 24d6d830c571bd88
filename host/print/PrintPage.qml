import QtQuick
import KCControls

/// A page with a title and at most one button beside it.
KCPage {
    id: root

    property string title: ""
    property url titleIcon: "qrc:/KCControls/images/printer.svg"
    property url buttonPicture: ""
    property bool buttonWorks: true
    default property alias content: area.data

    signal buttonClicked()

    KCTitleBar {
        id: titleBar

        page: root
        leftModel: ["qrc:/KCScreens/ScreenTitle.qml"]
        rightModel: root.buttonPicture == "" ? [] : [Qt.resolvedUrl("TitleButton.qml")]
    }

    Item {
        id: area

        anchors { top: titleBar.bottom; left: parent.left; right: parent.right; bottom: parent.bottom }
    }
}
