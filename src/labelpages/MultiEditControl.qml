import QtQuick
import KCControls
import KCSupport

/// A strip of all labels of the open design, to look through and to delete from.
Rectangle {
    id: root

    readonly property int numLabels: KQDesignInstance.numLabels
    property alias showControls: surface.showControls
    property alias isVerticalScroll: surface.isVerticalScroll
    property real contentsScale: 0.5

    function regenerateView() {
        flickable.contentX = 0;
        flickable.contentY = 0;
        updateView();
    }

    function updateView() {
        surface.reloadDesign();
        showWindow();
    }

    function showWindow() {
        if (isVerticalScroll)
            surface.updateVerticalDynamicLabelVisibility(flickable.contentY, flickable.contentY + height);
        else
            surface.updateDynamicLabelVisibility(flickable.contentX, flickable.contentX + width);
    }

    function clear() {
        surface.clearAllLabels();
        KQDesignInstance.clear();
    }

    function getContentWidth() {
        return flickable.contentWidth;
    }

    function getContentHeight() {
        return flickable.contentHeight;
    }

    color: KCStyle.editorSurfaceColor
    onContentsScaleChanged: showWindow()
    onNumLabelsChanged: updateView()

    Flickable {
        id: flickable

        width: root.width
        height: root.height
        contentWidth: root.isVerticalScroll ? root.width : surface.width
        contentHeight: root.isVerticalScroll ? surface.height : root.height
        clip: true
        onContentXChanged: root.showWindow()
        onContentYChanged: root.showWindow()

        MultiEditSurface {
            id: surface

            clip: true
        }
    }
}
