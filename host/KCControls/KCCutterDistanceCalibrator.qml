import QtQuick

/// The calibration of the distance between printhead and cutter. The page around it drives it and sets
/// the buttons.
KCWizardStep {
    id: root

    // KQPrinterAccessoryMode.cutterDistanceCalibrationState
    readonly property int calibrationResultUnknown: 0
    readonly property int calibrationInProgress: 1
    readonly property int calibrationResultFailed: 2
    readonly property int calibrationResultSucceeded: 3
    readonly property int result: KQPrinterAccessoryMode.cutterDistanceCalibrationState ?? calibrationResultUnknown

    readonly property string idle: "Idle"
    /// The printer still moves.
    readonly property string prepareCalibration: "PrepareCalibration"
    readonly property string calibrate: "Calibrate"
    property bool allComponentsCreated: false

    function enterCalibration() {
        hold.page = root;
    }

    function exitCalibration() {
        hold.page = null;
    }

    state: !hold.isShown ? idle : hold.isStill ? calibrate : prepareCalibration
    picture: Qt.resolvedUrl("images/cutterDistance.webp")
    instruction: (result === calibrationResultSucceeded ? qsTr("The cutter distance is calibrated.")
        : result === calibrationResultFailed ? qsTr("The calibration has failed. Check that labels are loaded and the printhead is closed, then tap \"Next\" to repeat it.")
        : qsTr("Load labels and close the printhead. Tap \"Next\": the printer feeds and cuts a label to measure the distance between printhead and cutter.")) + KQLanguageSupport.retranslate
    Component.onCompleted: allComponentsCreated = true

    KCPrinterHold {
        id: hold

        page: null
    }
}
