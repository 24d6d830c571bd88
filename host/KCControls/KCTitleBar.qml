pragma ComponentBehavior: Bound
import QtQuick
import KCSupport

/// The bar over a page. Its components come from files; one that has a property "page" gets the page.
Item {
    id: root

    required property Item page
    property var leftModel: []
    property var rightModel: []

    visible: leftModel.length + rightModel.length > 0
    width: parent ? parent.width : 0
    height: visible ? KCStyle.titleBarHeight : 0

    component TitleComponent: Loader {
        required property Item page
        required property url modelData

        anchors.verticalCenter: parent ? parent.verticalCenter : undefined
        source: modelData
        onLoaded: if ("page" in item) item.page = page
    }

    Rectangle {
        anchors.fill: parent
        color: KCStyle.white
    }

    Rectangle {
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        height: 1
        color: KCStyle.appTitleDividerGrey
    }

    Row {
        id: leftRow

        anchors { left: parent.left; right: rightRow.left; rightMargin: KCStyle.normalSpacingSize }
        height: parent.height

        Repeater {
            model: root.leftModel
            TitleComponent {
                page: root.page
                width: Math.min(implicitWidth, leftRow.width - x)
            }
        }
    }

    Row {
        id: rightRow

        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize }
        height: parent.height
        spacing: KCStyle.standardTouchTarget - KCStyle.smallToolBarIconSize

        Repeater {
            model: root.rightModel
            TitleComponent { page: root.page }
        }
    }
}
