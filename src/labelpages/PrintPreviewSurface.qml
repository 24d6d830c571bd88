import QtQuick
import KCSupport
import "LabelSlots.js" as LabelSlots

/// The labels on their material as they come off the printer, each row a page.
Rectangle {
    id: root

    property real contentsScale: 1
    property real verticalGap: 10
    property real horizontalGap: 10
    /// Half of it above the first row, half below the last.
    property int leaderMargin: 20
    /// Labels of continuous material have no gap, but one must see where they end.
    property int continuousGap: 10
    readonly property int numPages: KQPrintProcessorInstance.numPrintPages
    readonly property int numLabels: KQPrintProcessorInstance.numPrintLabels
    readonly property int numLabelsPerRow: KQDesignInstance.numLabelsPerRow
    property int currentLabelWidth: 0
    property int currentLabelHeight: 0
    property var allLabels: []
    property var visibleLabels: []

    function hasPage(page) {
        return allLabels[page * numLabelsPerRow] !== undefined;
    }

    function getTopOfPage(page) {
        return allLabels[page * numLabelsPerRow].yPos - leaderMargin / 2;
    }

    function getBottomOfPage(page) {
        return allLabels[page * numLabelsPerRow].yPos + currentLabelHeight;
    }

    function getSinglePageHeight() {
        return currentLabelHeight + leaderMargin;
    }

    function clear() {
        clearAllLabels();
        KQDesignInstance.clear();
    }

    function clearAllLabels() {
        LabelSlots.clear(root);
    }

    function deleteLabel(slot) {
        LabelSlots.remove(root, slot);
    }

    function reloadDesign() {
        clearAllLabels();
        verticalGap = KQDesignInstance.isContinuous ? continuousGap : KQDesignInstance.verticalGap;
        horizontalGap = KQDesignInstance.horizontalGap;
        buildVirtualLabelArray();
    }

    function buildVirtualLabelArray() {
        KQPrintProcessorInstance.generatePageMap();
        const probe = labelSurface.createObject(root, { visible: false });
        currentLabelWidth = probe.width;
        currentLabelHeight = probe.height;
        probe.destroy();

        const print = KQPrintProcessorInstance;
        const columns = numLabelsPerRow;
        const web = KQDesignInstance.webWidth;
        const left = (web - (currentLabelWidth * columns + horizontalGap * (columns - 1))) / 2;
        LabelSlots.lay(root, Math.min(numLabels, numPages * columns), columns, left, leaderMargin / 2,
                       currentLabelWidth + horizontalGap, currentLabelHeight + verticalGap,
                       (row, column) => print.getNextLabelIndexForPage(row, column));
        width = web;
        height = currentLabelHeight * numPages + verticalGap * (numPages - 1) + leaderMargin;
    }

    function updateDynamicLabelVisibility(top, bottom) {
        LabelSlots.update(root, "yPos", currentLabelHeight, top, bottom);
    }

    function createLabel(slot) {
        const label = labelSurface.createObject(root, {
            loadImmediately: false, contentIndex: slot.index, x: slot.xPos, y: slot.yPos
        });
        label.reloadLabel();
        return label;
    }

    objectName: "EditorSurface"
    width: 10
    height: parent ? parent.height : 0
    color: KCStyle.webColor
    transformOrigin: Item.TopLeft
    scale: contentsScale

    Component {
        id: labelSurface

        PrintPreviewLabelSurface {}
    }
}
