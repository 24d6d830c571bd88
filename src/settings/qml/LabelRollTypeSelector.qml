import KCControls
import KCSupport

/// The type of the manual labels in the printer.
KCDynamicAppSecondPage {
    id: root

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/LabelRollTypeTitleAndIcon.qml")]
    onPageShown: KCSettings.doNotShowManualSetupWizard = true
    onPageHidden: KCSettings.doNotShowManualSetupWizard = false

    KCLabelRollTypeSelector {
        anchors { fill: parent; topMargin: root.appTitleBottom }
    }
}
