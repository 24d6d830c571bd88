import EditorLabel
import KCSupport

/// One label to be edited.
LabelSurface {
    id: root

    function updateScale(newScale) {
        scale = newScale;
    }

    function resetLabelAfterLoad() {
        updateScale(labelScale);
        KQPrintProcessorInstance.updateTextForEditor();
        label.renderLabel(KQDesignInstance, 0, contentIndex);
    }

    /// Gives the new length of a label that grows with its texts, else 0 or less.
    function resizeIfNecessary(isClear) {
        const length = KQPrintProcessorInstance.resizeIfNecessary(isClear);
        if (length > 0) {
            labelWidth = length;
            width = length + marginValue;
        }
        return length;
    }

    function redrawLabel() {
        KQPrintProcessorInstance.updateTextForEditor();
        label.redrawLabel();
    }

    marginValue: 10
    label: editorLabel

    EditorLabel {
        id: editorLabel

        x: root.marginValue / 2
        y: root.marginValue / 2
        drawMode: KCEnums.drawModeDesign
    }
}
