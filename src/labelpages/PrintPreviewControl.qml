import QtQuick
import KCSupport

/// Shows what will come off the printer: all of it to scroll through, or page by page.
Rectangle {
    id: root

    property real contentsScale: 0.5
    property bool pageMode: false

    function clear() {
        surface.clear();
    }

    function regenerateView() {
        surface.reloadDesign();
        if (surface.width > 0) {
            const byWidth = width / surface.width;
            contentsScale = pageMode ? Math.min(byWidth, height / surface.getSinglePageHeight()) : byWidth;
        }
        flickable.contentY = 0;
        if (pageMode)
            showPage(0);
        else
            showWindow();
    }

    /// Counted from 0; only in page mode.
    function showPage(pageNumber) {
        if (!pageMode || !surface.hasPage(pageNumber))
            return;
        const top = surface.getTopOfPage(pageNumber);
        flickable.contentY = top * contentsScale;
        surface.updateDynamicLabelVisibility(top, surface.getBottomOfPage(pageNumber));
    }

    function showWindow() {
        const top = flickable.contentY / contentsScale;
        surface.updateDynamicLabelVisibility(top, top + height / contentsScale);
    }

    color: KCStyle.editorControlColor
    clip: true
    onContentsScaleChanged: showWindow()

    // As large as what it shows: the whole web, or one page in the middle.
    Flickable {
        id: flickable

        x: root.pageMode ? (root.width - width) / 2 : 0
        y: root.pageMode ? (root.height - height) / 2 : 0
        width: surface.width * root.contentsScale
        height: root.pageMode ? surface.getSinglePageHeight() * root.contentsScale : root.height
        contentWidth: width
        contentHeight: surface.height * root.contentsScale
        clip: true
        interactive: !root.pageMode
        boundsBehavior: Flickable.StopAtBounds
        onContentYChanged: if (!root.pageMode) root.showWindow()

        PrintPreviewSurface {
            id: surface

            clip: true
            contentsScale: root.contentsScale
        }
    }
}
