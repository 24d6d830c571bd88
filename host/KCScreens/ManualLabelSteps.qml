import QtQuick
import KCControls
import KCSupport

/// The settings of labels that do not tell what they are, one after the other.
KCDynamicAppSecondPage {
    id: root

    readonly property string title: (calibrates ? qsTr("Calibrate Label Sensor") : qsTr("New Labels")) + KQLanguageSupport.retranslate
    readonly property url titleIcon: "qrc:/KCControls/images/label.svg"
    readonly property int rollType: 1
    readonly property int printingMethod: 2
    readonly property int sensorPosition: 3
    readonly property int ready: 4
    /// Continuous labels have nothing that the sensor could be set to.
    readonly property var steps: KQHaldenMediaInterface.labelRollType === KCSettings.labelTypeContinuous
        ? [rollType, printingMethod, ready] : [rollType, printingMethod, sensorPosition, ready]
    property int step: rollType
    readonly property bool offersCalibration: step === ready && steps.includes(sensorPosition)
    property bool calibrates: false

    /// Also half-way.
    signal finished()

    function handleBack() {
        if (calibrates)
            calibrates = false;
        else if (step > rollType)
            step = steps[steps.indexOf(step) - 1];
        else
            finished();
        return true;
    }

    function next() {
        if (step < ready) {
            step = steps[steps.indexOf(step) + 1];
            return;
        }
        KQHaldenMediaInterface.performHaldenMediaDimensionCalibration();
        finished();
    }

    leftTitleMenuModel: [Qt.resolvedUrl("ScreenTitle.qml")]

    KCWizardStep {
        readonly property var instructions: ({
            [root.rollType]: qsTr("Choose the type of the labels."),
            [root.printingMethod]: qsTr("Choose how the labels are printed. Thermal transfer needs a ribbon."),
            [root.sensorPosition]: qsTr("Open the printhead and align the label sensor with the notch, gap or mark of the labels. Close the printhead and tap \"Next\"."),
            [root.ready]: qsTr("Close the cover and tap \"Done\": the printer measures the labels.")
                + (root.offersCalibration ? " " + qsTr("If it does not find their edges, calibrate the label sensor.") : ""),
            retranslate: KQLanguageSupport.retranslate
        })

        anchors { fill: parent; topMargin: root.appTitleBottom }
        visible: !root.calibrates
        stepNumber: root.steps.indexOf(root.step) + 1
        picture: root.step === root.ready ? "qrc:/KCControls/images/closeTheCover.webp"
            : root.step === root.sensorPosition && !KQHaldenMediaInterface.headOpenError ? "qrc:/Settings/images/labelSensorPosition.webp" : ""
        instruction: instructions[root.step]
        leftText: (root.step === root.rollType ? "" : root.offersCalibration ? qsTr("Calibrate") : qsTr("Previous")) + KQLanguageSupport.retranslate
        rightText: root.step === root.ready ? KCSettings.doneButton : KCSettings.nextButton
        rightEnabled: !KQHaldenMediaInterface.headOpenError
        onLeftClicked: root.offersCalibration ? root.calibrates = true : root.handleBack()
        onRightClicked: root.next()

        KCLabelRollTypeSelector {
            anchors.fill: parent
            visible: root.step === root.rollType
        }

        KCPrintingMethodSelector {
            anchors.fill: parent
            visible: root.step === root.printingMethod
        }

        KCLightSensorSlider {
            anchors.fill: parent
            visible: root.step === root.sensorPosition && KQHaldenMediaInterface.headOpenError
            allowSliderAdjustment: KQHaldenMediaInterface.headOpenError
        }
    }

    KCLabelSensorCalibrator {
        anchors { fill: parent; topMargin: root.appTitleBottom }
        visible: root.calibrates
        onCalibrationCompleted: root.finished()
    }
}
