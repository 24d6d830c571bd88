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

    function start() {
        isRunning = true;
        KQRfidInterface.performRfidTxCalibration();
    }

    function follow(state) {
        const antenna = failures[state];
        isRunning = antenna === undefined && state !== KQRfidInterface.calibrationStateSuccess();
        if (antenna === undefined)
            return;
        body = qsTranslate("Settings", "The calibration has failed. Check that labels are loaded and the printhead is closed, then start it again under Settings > RFID.")
            + (antenna && `\n\n${antennaPosition}: ${antenna}`);
        KQMessagePresenter.addMessageToQueue(root);
    }

    title: qsTranslate("RfidSettings", "RFID Calibration") + KQLanguageSupport.retranslate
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
