import QtQuick
import KCSupport

/// Shows one label of the open design in its middle.
Rectangle {
    id: root

    property int currentIndex: 0
    property real contentsScale: 0.4
    readonly property real labelScaledWidth: flickable.contentWidth
    readonly property real labelScaledHeight: flickable.contentHeight
    property real theLabelWidth: labelSurfaceInstance?.width ?? 0
    property real theLabelHeight: labelSurfaceInstance?.height ?? 0
    property bool isEditor: false
    readonly property var labelSurfaceInstance: loader.item
    readonly property int numLabels: KQDesignInstance.numLabels

    function clear() {
        KQDesignInstance.clear();
    }

    function openUDFFile(filePath) {
        clear();
        currentIndex = 0;
        KQDesignInstance.open(filePath);
        reloadLabel();
    }

    function saveUDFFile(filePath) {
        KQDesignInstance.save(filePath);
    }

    function printJsonMonoPage(udfFile, outputPrintJobFile) {
        KQDesignInstance.printJsonMonoPage(udfFile, outputPrintJobFile);
    }

    function reloadLabel() {
        labelSurfaceInstance.resetLabelAfterLoad();
    }

    function redrawLabel() {
        labelSurfaceInstance.redrawLabel();
    }

    function addLabel() {
        KQDesignInstance.addLabel();
    }

    function updateScale(scale) {
        labelSurfaceInstance.updateScale?.(scale);
    }

    function resizeIfNecessary(isClear) {
        const length = labelSurfaceInstance.resizeIfNecessary?.(isClear) ?? 0;
        if (length > 0)
            theLabelWidth = length;
        return length;
    }

    objectName: "EditorSurface"
    color: KCStyle.editorSurfaceColor

    Flickable {
        id: flickable

        anchors {
            fill: parent
            leftMargin: Math.max(0, (root.width - contentWidth) / 2)
            rightMargin: anchors.leftMargin
            topMargin: Math.max(0, (root.height - contentHeight) / 2)
            bottomMargin: anchors.topMargin
        }
        contentWidth: ((loader.item as Item)?.width ?? 0) * root.contentsScale
        contentHeight: ((loader.item as Item)?.height ?? 0) * root.contentsScale
        clip: true
        interactive: false

        // Its label is there before the page that holds this one is complete.
        Loader {
            id: loader

            source: Qt.resolvedUrl(root.isEditor ? "EditorLabelSurface.qml" : "TemplateLabelSurface.qml")
            onLoaded: item.clip = true
        }
    }

    Binding {
        target: loader.item
        property: "labelScale"
        value: root.contentsScale
    }

    Binding {
        target: loader.item
        property: "contentIndex"
        value: root.currentIndex
    }

    Connections {
        target: KQDesignInstance

        function onNewDesignOpened() {
            root.currentIndex = 0;
            if (!KQPrintAppInterface.templateMainActive)
                root.reloadLabel();
        }
    }
}
