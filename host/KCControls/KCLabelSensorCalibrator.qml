import QtQuick
import KCSupport

/// Leads through the calibration of the label sensor. The settings that it depends on lie behind the
/// more-menu of the page around it.
Item {
    id: root

    // What the user does before the printer takes its next step.
    readonly property var steps: [
        { picture: "sensor_labels.svg", text: qsTr("Load the labels and close the printhead. Tap \"Next\": the printer feeds them and measures their length.") + KQLanguageSupport.retranslate },
        { picture: "sensor_empty.svg", text: qsTr("Open the printhead and pull the labels back until nothing lies under the label sensor. Close the printhead and tap \"Next\".") + KQLanguageSupport.retranslate },
        { picture: "sensor_liner.svg", text: qsTr("Open the printhead and peel off a label. Place the bare liner under the label sensor. Close the printhead and tap \"Next\".") + KQLanguageSupport.retranslate },
        { picture: "sensor_label.svg", text: qsTr("Open the printhead and place a label under the label sensor. Close the printhead and tap \"Next\".") + KQLanguageSupport.retranslate },
        { picture: "closeTheCover.webp", text: qsTr("The label sensor is calibrated. Close the cover and tap \"Done\": the printer measures the labels.") + KQLanguageSupport.retranslate }
    ]
    readonly property var commands: [
        KQLabelSensorInterface.setLabelSensorCalibrationState_MeasureLabelHeight,
        KQLabelSensorInterface.setLabelSensorCalibrationState_AtNoLabel,
        KQLabelSensorInterface.setLabelSensorCalibrationState_AtLinerOnly,
        KQLabelSensorInterface.setLabelSensorCalibrationState_AtLabelOnly,
        KQLabelSensorInterface.setLabelSensorCalibrationState_PerformAutoCalibration,
        KQLabelSensorInterface.setLabelSensorCalibrationState_CollectRuntimeData,
        KQLabelSensorInterface.setLabelSensorCalibrationState_CalibrationDone
    ]
    readonly property bool choosesPosition: KQLabelSensorInterface.sensorCalibrationSensorPositionActive
    readonly property bool choosesRollType: KQLabelSensorInterface.sensorCalibrationLabelRollTypeActive
    readonly property bool choosesMethod: KQLabelSensorInterface.sensorCalibrationThermalTransferMethodActive
    readonly property bool chooses: choosesPosition || choosesRollType || choosesMethod

    property int step: 0
    /// The step that the printer takes, from 1. 0: it waits for the user.
    property int running: 0

    signal calibrationCompleted()

    function run(command) {
        running = command;
        // It tells only a number that is new.
        KQLabelSensorInterface.labelSensorCalibrationDone = 0;
        commands[command - 1]();
    }

    function goOn() {
        // After the last thing that the user lays under the sensor, the printer goes on alone.
        if (running >= steps.length - 1 && running < commands.length) {
            run(running + 1);
            return;
        }
        running = 0;
        ++step;
    }

    function next() {
        if (step < steps.length - 1) {
            run(step + 1);
            return;
        }
        KQLabelSensorInterface.verifyCalibration();
        KQHaldenMediaInterface.walkthroughStepsDone = true;
        calibrationCompleted();
    }

    /// False when no settings were open.
    function back() {
        const wasOpen = chooses || KQLabelSensorInterface.sensorCalibrationMoreMenuActive;
        closeSettings();
        return wasOpen;
    }

    function closeSettings() {
        KQLabelSensorInterface.sensorCalibrationMoreMenuActive = false;
        KQLabelSensorInterface.sensorCalibrationSensorPositionActive = false;
        KQLabelSensorInterface.sensorCalibrationLabelRollTypeActive = false;
        KQLabelSensorInterface.sensorCalibrationThermalTransferMethodActive = false;
    }

    implicitWidth: parent ? parent.width : 0
    implicitHeight: parent ? parent.height : 0
    onChoosesChanged: if (chooses) KQLabelSensorInterface.sensorCalibrationMoreMenuActive = false

    Connections {
        target: KQLabelSensorInterface

        function onLabelSensorCalibrationDoneChanged(command) {
            if (command !== 0 && command === root.running)
                root.goOn();
        }
    }

    PageLife {
        page: root
        onPageShown: root.step = 0
        onPageHidden: {
            root.closeSettings();
            root.running = 0;
        }
    }

    KCPrinterHold {
        id: hold

        page: root
    }

    Connections {
        target: KQHaldenMediaInterface

        // What was measured belongs to the other labels.
        function onLabelRollTypeChanged() {
            root.step = 0;
            root.running = 0;
        }
    }

    KCWizardStep {
        readonly property var shown: root.steps[root.step]

        visible: !root.chooses
        picture: Qt.resolvedUrl("images/" + shown.picture)
        stepNumber: root.step + 1
        instruction: shown.text
        leftText: root.step > 0 ? qsTr("Previous") + KQLanguageSupport.retranslate : ""
        rightText: root.step < root.steps.length - 1 ? KCSettings.nextButton : KCSettings.doneButton
        rightEnabled: KCSettings.isPrintheadClosed()
        onLeftClicked: --root.step
        onRightClicked: root.next()
    }

    KCWizardStep {
        visible: root.chooses
        rightText: KCSettings.doneButton
        onRightClicked: root.closeSettings()

        KCLightSensorSlider {
            anchors.fill: parent
            visible: root.choosesPosition
            allowSliderAdjustment: KQHaldenMediaInterface.headOpenError
        }

        KCLabelRollTypeSelector {
            anchors.fill: parent
            visible: root.choosesRollType
        }

        KCPrintingMethodSelector {
            anchors.fill: parent
            visible: root.choosesMethod
        }
    }

    Item {
        id: work

        // The printer may still be printing a label.
        visible: root.running > 0 || !hold.motionSuspended && KQSuspendInterface.interlockOK

        KCApplicationLayer {
            owner: work

            KCWaitingAnimation {
                text: (root.running > 0 ? qsTr("Calibrating") : qsTr("Please wait")) + KQLanguageSupport.retranslate
            }
        }
    }
}
