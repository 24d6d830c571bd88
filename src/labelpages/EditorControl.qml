import QtQuick
import KCSupport

/// Shows and edits the open design, one label at a time.
Rectangle {
    id: root

    property real contentsScale: 0.4
    readonly property int currentLabelIndex: surface.currentIndex
    property alias currentIndex: surface.currentIndex

    function openUDFFile(filePath) {
        surface.openUDFFile(filePath);
    }

    function saveUDFFile(filePath) {
        surface.saveUDFFile(filePath);
    }

    function printJsonMonoPage(udfFile, outputPrintJobFile) {
        surface.printJsonMonoPage(udfFile, outputPrintJobFile);
    }

    function loadDesign() {
        surface.reloadLabel();
    }

    function resizeIfNecessary(isClear) {
        return surface.resizeIfNecessary(isClear);
    }

    function clear() {
        surface.clear();
    }

    function redrawLabel() {
        surface.redrawLabel();
    }

    function addLabel() {
        surface.addLabel();
    }

    function gotoNextLabel() {
        if (currentIndex < surface.numLabels - 1) {
            ++currentIndex;
            loadDesign();
        }
    }

    function gotoPreviousLabel() {
        if (currentIndex > 0) {
            --currentIndex;
            loadDesign();
        }
    }

    function zoomToFit() {
        contentsScale = Math.min(height / surface.theLabelHeight, width / surface.theLabelWidth);
        surface.updateScale(contentsScale);
    }

    /// The label is not seen until it is loaded again or fitted.
    function resetRenderScale() {
        surface.updateScale(0);
    }

    color: KCStyle.editorControlColor
    clip: true

    EditorSurface {
        id: surface

        anchors.fill: parent
        clip: true
        isEditor: true
        contentsScale: root.contentsScale
    }
}
