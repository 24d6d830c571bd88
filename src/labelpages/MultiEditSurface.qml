import QtQuick
import KCSupport
import "LabelSlots.js" as LabelSlots

/// All labels of the open design in a row, or one below the other.
Rectangle {
    id: root

    property real contentsScale: 0.5
    property real horizontalGap: 20
    property real verticalGap: 20
    readonly property int numLabels: KQDesignInstance.numLabels
    property int currentLabelWidth: 0
    property int currentLabelHeight: 0
    property bool showControls: true
    property bool isVerticalScroll: false
    property var allLabels: []
    property var visibleLabels: []
    /// The scale follows from the first label that there is, and then stays.
    property bool isFitted: false

    function reloadDesign() {
        clearAllLabels();
        if (!isFitted)
            fit();
        if (isVerticalScroll) {
            buildVerticalVirtualLabelArray();
            updateVerticalDynamicLabelVisibility();
        } else {
            buildVirtualLabelArray();
            updateDynamicLabelVisibility();
        }
    }

    function clearAllLabels() {
        LabelSlots.clear(root);
    }

    function deleteLabel(slot) {
        LabelSlots.remove(root, slot);
    }

    /// One label fills the breadth of the strip.
    function fit() {
        if (KQDesignInstance.numLabels === 0)
            return;
        const size = sizeAt(1);
        contentsScale = isVerticalScroll ? width / size.width : height / size.height;
        isFitted = contentsScale > 0;
    }

    /// That of the first label. Without one, or when it has no size, the size is empty.
    function sizeAt(scale) {
        const probe = labelSurface.createObject(root, { visible: false, labelScale: scale, showControls: showControls }) as MultiTemplateLabelSurface;
        const isEmpty = probe.labelWidth === 0 || probe.labelHeight === 0;
        const size = isEmpty ? Qt.size(0, 0) : Qt.size(probe.width, probe.height);
        probe.destroy();
        return size;
    }

    function buildVirtualLabelArray() {
        const count = measure();
        const step = currentLabelWidth + horizontalGap;
        LabelSlots.lay(root, count, Math.max(1, count), 0, height / 2 - currentLabelHeight / 2, step, 0, (row, column) => column);
        width = Math.max(0, step * count - horizontalGap);
    }

    function buildVerticalVirtualLabelArray() {
        const count = measure();
        const step = currentLabelHeight + verticalGap;
        LabelSlots.lay(root, count, 1, width / 2 - currentLabelWidth / 2, 0, 0, step, row => row);
        height = Math.max(0, step * count - verticalGap);
    }

    /// Every label gets the size of the first. Gives how many there are to show.
    function measure() {
        const size = sizeAt(contentsScale);
        currentLabelWidth = size.width;
        currentLabelHeight = size.height;
        return size.width > 0 ? KQDesignInstance.numLabels : 0;
    }

    function updateDynamicLabelVisibility(left, right) {
        LabelSlots.update(root, "xPos", currentLabelWidth, left, right);
    }

    function updateVerticalDynamicLabelVisibility(top, bottom) {
        LabelSlots.update(root, "yPos", currentLabelHeight, top, bottom);
    }

    function createLabel(slot) {
        const label = labelSurface.createObject(root, {
            loadImmediately: false, labelScale: Qt.binding(() => contentsScale), showControls: showControls,
            contentIndex: slot.index, x: slot.xPos, y: slot.yPos
        });
        label.resetLabelAfterLoad();
        return label;
    }

    width: parent ? parent.width : 0
    height: parent ? parent.height : 0
    color: KCStyle.editorSurfaceColor
    Component.onCompleted: reloadDesign()

    Component {
        id: labelSurface

        MultiTemplateLabelSurface {}
    }
}
