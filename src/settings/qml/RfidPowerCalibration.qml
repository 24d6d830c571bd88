import QtQml
import KQPopupMessage

/// Has the encoder find its power for the loaded labels. It says when that fails, also when the page that
/// asked for it is long gone.
KQPopupMessage {
    id: root

    required property string antennaPosition
    /// The name of the antenna in each state that is a failure.
    required property var failures
    property bool isRunning: false
    property int state: -1

    function start() {
        isRunning = true;
        KQRfidInterface.performRfidTxCalibration();
    }

    function follow(newState) {
        state = newState;
        const hasFailed = state in failures;
        isRunning = !hasFailed && state !== KQRfidInterface.calibrationStateSuccess();
        if (hasFailed)
            KQMessagePresenter.addMessageToQueue(root);
    }

    title: qsTranslate("RfidSettings", "RFID Calibration") + KQLanguageSupport.retranslate
    body: qsTranslate("Settings", "The calibration has failed. Check that labels are loaded and the printhead is closed, then start it again under Settings > RFID.")
        + KQLanguageSupport.retranslate + (failures[state] ? `\n\n${antennaPosition}: ${failures[state]}` : "")
    buttonType: KQMessagePresenter.oKButton()
    iconType: KQMessagePresenter.errorIcon()

    readonly property Connections encoder: Connections {
        target: KQRfidInterface
        enabled: root.isRunning

        function onRfidTxPowerCalibrationStateChanged(state) {
            root.follow(state);
        }
    }
}
