pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport

/// Striped rows to be read. "row" makes each; it declares the properties modelData and index.
Item {
    id: root

    /// An array, or the count of rows.
    property var model: []
    property Component row: null
    readonly property int count: typeof model === "number" ? model : model.length

    function dataOf(index) {
        return typeof model === "number" ? index : model[index];
    }

    onCountChanged: list.fill(count)

    KCListView {
        id: list

        objectName: "rows"
        anchors.fill: parent
        delegate: Rectangle {
            id: stripe

            required property int index

            width: list.width
            height: KCStyle.touchTargetDimensionsMin
            color: index % 2 === 0 ? KCStyle.white : KCStyle.lighterGray
            Component.onCompleted: {
                let data = root.dataOf(index);
                const item = root.row.createObject(stripe, { index: index, modelData: data });
                // Beyond the end of a shorter list it keeps its data until it goes.
                item.modelData = Qt.binding(() => data = root.dataOf(index) ?? data);
            }
        }
    }

    KCScrollBar {
        flickableArea: list
    }
}
