import TemplateLabel
import KCSupport

/// One label to be looked at.
LabelSurface {
    id: root

    label: templateLabel

    TemplateLabel {
        id: templateLabel

        x: root.marginValue / 2
        y: root.marginValue / 2
        drawMode: KCEnums.drawModeDesign
    }
}
