import QtQuick
import KCSupport

/// Shows what will come off the printer: all of it to scroll through, or page by page.
Rectangle {
    id: root

    property real contentsScale: 0.5
    property bool pageMode: false
    /// Where page mode holds the view.
    property int pageModeCurrentYpos: 0

    function clear() {
        surface.clear();
    }

    function regenerateView() {
        surface.reloadDesign();
        if (surface.width > 0) {
            const byWidth = width / surface.width;
            contentsScale = pageMode ? Math.min(byWidth, height / surface.getSinglePageHeight()) : byWidth;
        }
        pageModeCurrentYpos = 0;
        flickable.contentY = 0;
        if (!pageMode)
            showWindow(height);
        else if (surface.hasPage(0))
            surface.updateDynamicLabelVisibility(0, surface.getBottomOfPage(0));
    }

    /// Counted from 0; only in page mode.
    function showPage(pageNumber) {
        if (!pageMode || !surface.hasPage(pageNumber))
            return;
        const top = surface.getTopOfPage(pageNumber);
        pageModeCurrentYpos = top * contentsScale;
        flickable.contentY = pageModeCurrentYpos;
        surface.updateDynamicLabelVisibility(top, surface.getBottomOfPage(pageNumber));
        flickable.height = surface.getSinglePageHeight() * contentsScale;
        flickable.anchors.leftMargin = (width - flickable.width) / 2;
        flickable.anchors.topMargin = (height - flickable.height) / 2;
    }

    function showWindow(windowHeight) {
        const top = flickable.contentY / contentsScale;
        surface.updateDynamicLabelVisibility(top, top + windowHeight / contentsScale);
    }

    color: KCStyle.editorControlColor
    clip: true
    onContentsScaleChanged: showWindow(height)
    // A page was as high as its row, and in the middle.
    onPageModeChanged: {
        flickable.height = Qt.binding(() => height);
        flickable.anchors.leftMargin = 0;
        flickable.anchors.topMargin = 0;
    }

    Flickable {
        id: flickable

        anchors { top: parent.top; left: parent.left }
        width: surface.width * root.contentsScale
        height: root.height
        contentWidth: surface.width * root.contentsScale
        contentHeight: surface.height * root.contentsScale
        clip: true
        boundsBehavior: Flickable.StopAtBounds
        onContentYChanged: {
            if (root.pageMode)
                contentY = root.pageModeCurrentYpos;
            else
                root.showWindow(height);
        }

        PrintPreviewSurface {
            id: surface

            clip: true
            contentsScale: root.contentsScale
        }
    }
}
