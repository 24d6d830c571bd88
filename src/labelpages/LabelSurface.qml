import QtQuick
import KCSupport

/// A label of the open design on white, with a margin around it. What derives from it brings the item
/// that draws the label.
Rectangle {
    id: root

    /// An EditorLabel or a TemplateLabel.
    property var label: null
    property real labelScale: 1
    property int contentIndex: 0
    property real labelWidth: 200
    property real labelHeight: 200
    property int marginValue: 40
    property bool loadImmediately: true

    function resetLabelAfterLoad() {
        label.renderLabel(KQDesignInstance, 0, contentIndex);
    }

    function redrawLabel() {
        label.redrawLabel();
    }

    function addLabel() {
        label.addLabel();
    }

    function clearSelectedEntity() {
        label.clearPropertySelection();
    }

    color: KCStyle.labelSurfaceColor
    transformOrigin: Item.TopLeft
    scale: labelScale
    width: labelWidth + marginValue
    height: labelHeight + marginValue
    Component.onCompleted: if (loadImmediately) label.renderLabel(KQDesignInstance, 0, contentIndex)

    Connections {
        target: root.label

        function onWidthChanged() {
            root.labelWidth = root.label.width;
        }

        function onHeightChanged() {
            root.labelHeight = root.label.height;
        }
    }
}
