import KCControls
import KCSupport

/// Aligns the label sensor with the labels, while the printhead is open.
KCDynamicAppSecondPage {
    id: root

    readonly property bool headOpen: KQHaldenMediaInterface.headOpenError
    /// It was open once since the page is shown.
    property bool movesSensor: false

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/LabelSensorPositionTitleAndIcon.qml")]
    onHeadOpenChanged: if (headOpen) movesSensor = true
    onPageShown: {
        KCSettings.doNotShowManualSetupWizard = true;
        slider.setSliderValue(KQHaldenMediaInterface.labelSensorCurrentPosition);
        movesSensor = headOpen;
    }
    onPageHidden: KCSettings.doNotShowManualSetupWizard = false

    KCWizardStep {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        visible: !root.movesSensor
        picture: Qt.resolvedUrl("images/labelSensorPosition.webp")
        instruction: qsTranslate("Settings", "Open cover door and printhead to adjust the label sensor. When sensor and label are aligned close the printhead to continue.") + KQLanguageSupport.retranslate
    }

    KCLightSensorSlider {
        id: slider

        anchors { fill: parent; topMargin: root.appTitleBottom }
        visible: root.movesSensor
        allowSliderAdjustment: root.headOpen
    }
}
