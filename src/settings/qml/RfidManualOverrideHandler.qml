import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// Leads through the settings for labels whose tags the printer does not know: where the tag lies, which
/// antenna meets it, and with which powers. Each step stores its values when it is left.
NewModuleInstalled {
    id: root

    readonly property string stateIdle: "idle"
    readonly property string stateTagOffset: "tagOffset"
    readonly property string stateAntennaPosition: "antennaPosition"
    readonly property string stateVerification: "verification"
    readonly property string stateSuccess: "Success"
    readonly property string stateFailure: "Failure"
    /// Idle while the wizard is hidden, so that none of its steps is shown again by mistake.
    property string currentState: stateIdle
    /// What is changed meanwhile would be kept as proven.
    property bool isVerifying: false

    readonly property bool headOpenError: KQHaldenMediaInterface.headOpenError
    readonly property bool labelIsPresent: KQHaldenMediaInterface.mediaIsPresent
    readonly property bool writeOnceLabelFound: KQRfidInterface.substrateRfidManualMediaTypeIsWriteOnce
    readonly property bool rfidManualOverrideVerificationDone: KQRfidInterface.rfidManualOverrideVerificationDone

    readonly property string verificationTitleText: qsTranslate("RfidSettings", "Read and Write Power") + KQLanguageSupport.retranslate
    readonly property string successText: qsTranslate("RfidSettings", "Manual RFID Override Success") + KQLanguageSupport.retranslate
    readonly property string recommendedRxText: qsTranslate("RfidSettings", "Suggest to change Read Power to ") + KQLanguageSupport.retranslate
    readonly property string recommendedTxText: qsTranslate("RfidSettings", "Suggest to change Write Power to ") + KQLanguageSupport.retranslate
    readonly property string recommendedOffsetText: qsTranslate("RfidSettings", "Suggest to adjust tag offset.") + KQLanguageSupport.retranslate
    readonly property string failureTagOffsetText: qsTranslate("RfidSettings", "\n\nPress try again and adjust tag offset for manual label setup. ") + KQLanguageSupport.retranslate
    readonly property string failurePowerText: qsTranslate("RfidSettings", "\n\nPress try again and use suggested read and write power for manual label setup. ") + KQLanguageSupport.retranslate
    readonly property string failureTechSupportText: qsTranslate("RfidSettings", "If Manual RFID Override Failure error persists, contact technical Support.") + KQLanguageSupport.retranslate

    readonly property var titles: ({
        [stateTagOffset]: RfidEncoderSettings.tagOffsetString,
        [stateAntennaPosition]: RfidEncoderSettings.antennaPositionString,
        [stateVerification]: verificationTitleText,
        [stateFailure]: verificationTitleText,
        [stateSuccess]: successText
    })
    readonly property bool setsPowers: currentState === stateVerification || currentState === stateFailure

    // The ends of the wizard. The second one switches the override off.
    readonly property string leave: "leave"
    readonly property string giveUp: "giveUp"
    /// Where each event leads from a step. The button "Back" gives up where the host's Back only leaves.
    readonly property var ways: ({
        [stateTagOffset]: { next: stateAntennaPosition, backButton: giveUp, backKey: leave },
        [stateAntennaPosition]: { next: stateVerification, backButton: stateTagOffset, backKey: stateTagOffset },
        [stateVerification]: { passed: stateSuccess, failed: stateFailure, backButton: stateAntennaPosition, backKey: stateAntennaPosition },
        [stateFailure]: { tryAgain: verifyFailedAtTagOffset() ? stateTagOffset : stateVerification, cancel: giveUp, exit: leave, backKey: giveUp },
        [stateSuccess]: { next: leave, backKey: leave }
    })

    function nextStep(step, event) {
        return ways[step]?.[event] ?? step;
    }

    function go(event) {
        const next = nextStep(currentState, event);
        if (next === giveUp)
            KQRfidInterface.rfidEncoderManualOverrideEnabled = false;
        if (next === giveUp || next === leave)
            close();
        else
            currentState = next;
    }

    function verify() {
        if (headOpenError) {
            headOpenPopup.ask();
            return;
        }
        powers.savePowerLevels();
        isVerifying = true;
        KQRfidInterface.performManualOverrideVerification();
    }

    /// What has reached the tag is what these labels need.
    function keepValues() {
        KQRfidInterface.manualRecommendedPrimaryRxPower = KQRfidInterface.rfidRxPower;
        KQRfidInterface.manualRecommendedPrimaryTxPower = KQRfidInterface.rfidTxPower;
        KQRfidInterface.manualRecommendedPrimaryTagOffsetMils = KQRfidInterface.rfidTagOffsetMils;
        KQRfidInterface.manualRecommendedPrimaryAntennaNumber = KQRfidInterface.rfidAntennaPosition;
    }

    /// From the encoder's level to the one that is shown.
    function convertForPowerFactor(value) {
        return value === RfidEncoderSettings.invalidPowerLevel ? value : RfidEncoderSettings.rfidPowerLevelConvertFactor - value;
    }

    /// The encoder suggests no power, so the tag lies elsewhere.
    function verifyFailedAtTagOffset() {
        const none = RfidEncoderSettings.invalidPowerLevel;
        return KQRfidInterface.rfidManualOverrideRecommendedRxPower === none
            && (writeOnceLabelFound || KQRfidInterface.rfidManualOverrideRecommendedTxPower === none);
    }

    function getRecommendedText() {
        if (verifyFailedAtTagOffset())
            return recommendedOffsetText;
        const suggestions = [[recommendedRxText, KQRfidInterface.rfidManualOverrideRecommendedRxPower]];
        if (!writeOnceLabelFound)
            suggestions.push([recommendedTxText, KQRfidInterface.rfidManualOverrideRecommendedTxPower]);
        return suggestions.filter(([, level]) => level !== RfidEncoderSettings.invalidPowerLevel)
            .map(([text, level]) => text + convertForPowerFactor(level) + " dBm.").join("\n");
    }

    function handleBack() {
        go("backKey");
        return true;
    }

    function getDimensionFactor() {
        return 1;
    }

    popupAreaHeightFactor: getDimensionFactor()
    popupAreaWidthFactor: getDimensionFactor()
    title: titles[currentState] ?? ""
    rightTitleComponent: currentState === stateTagOffset ? offsetInfo : null
    onLabelIsPresentChanged: if (visible && !labelIsPresent) close()
    onCurrentStateChanged: isVerifying = false
    onRfidManualOverrideVerificationDoneChanged: {
        if (rfidManualOverrideVerificationDone && isVerifying)
            go(KQRfidInterface.rfidManualOverrideVerificationResult ? "passed" : "failed");
    }

    readonly property Item offsetInfo: RfidTagOffsetInfoButton {}

    // Not by pageHidden(): that does not come when the page lay under a password that nobody gave.
    PageLife {
        page: root
        onIsShownChanged: {
            KCSettings.doNotShowManualSetupWizard = isShown;
            root.currentState = isShown ? root.stateTagOffset : root.stateIdle;
            if (!isShown)
                KQRfidInterface.refreshRfidEncoderPrintFlow();
        }
    }

    Item {
        y: root.contentTop
        width: parent.width
        height: back.y - y

        RfidOffsetAdjustment {
            objectName: "offset"
            visible: root.currentState === root.stateTagOffset
            color: KCStyle.transparent
            leftTitleMenuModel: []
            rightTitleMenuModel: []
            // The middle of the bar at the edge of the label.
            adjustmentBarBaseY: (height + labelHeight - KCStyle.largeSpacingSize) / 2
        }

        Rectangle {
            id: description

            // Beside the offset, whose buttons need the whole height.
            width: root.currentState === root.stateTagOffset ? parent.width * 2 / 3 : parent.width
            height: visible ? descriptionText.height : 0
            visible: descriptionText.text !== ""
            color: KCStyle.white

            KCText {
                id: descriptionText

                anchors { left: parent.left; right: parent.right; leftMargin: KCStyle.largeSpacingSize; rightMargin: KCStyle.largeSpacingSize }
                topPadding: KCStyle.smallSpacingSize
                bottomPadding: KCStyle.smallSpacingSize
                text: root.currentState === root.stateTagOffset
                      ? qsTranslate("RfidSettings", "Distance from the leading edge of the target RFID label to the optimal encoding position of the inlay.") + KQLanguageSupport.retranslate
                      : root.currentState === root.stateAntennaPosition
                      ? qsTranslate("RfidSettings", "Set primary antenna for encoding the target RFID label.") + KQLanguageSupport.retranslate
                      : root.setsPowers
                      ? qsTranslate("RfidSettings", "Set read and write power used to read and write to the target RFID label.") + KQLanguageSupport.retranslate : ""
                wrapMode: Text.WordWrap
                color: KCStyle.mainTextBlack
            }
        }

        RfidAntennaSlider {
            objectName: "antenna"
            y: description.height
            height: parent.height - y
            visible: root.currentState === root.stateAntennaPosition
            color: KCStyle.transparent
            leftTitleMenuModel: []
            rightTitleMenuModel: []
            resetDefaultVisible: false
        }

        RfidManualOverrideVerifier {
            id: powers

            y: description.height
            height: parent.height - y
            visible: root.setsPowers
            color: KCStyle.transparent
        }

        Column {
            anchors { left: parent.left; right: parent.right; margins: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
            visible: root.currentState === root.stateSuccess
            spacing: KCStyle.normalSpacingSize

            Image {
                anchors.horizontalCenter: parent.horizontalCenter
                sourceSize.height: KCStyle.getOptimumSize(88, 211)
                source: Qt.resolvedUrl("images/manualOverrideSuccess.webp")
            }

            KCText {
                width: parent.width
                text: qsTranslate("RfidSettings", "Manual RFID Override successful. Tap \"OK\" to return to home.") + KQLanguageSupport.retranslate
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.WordWrap
                color: KCStyle.popupBodyText
            }
        }
    }

    KCButton {
        id: back

        objectName: "left"
        anchors { left: parent.left; bottom: parent.bottom; margins: KCStyle.largeSpacingSize }
        visible: root.nextStep(root.currentState, "backButton") !== root.currentState
        textToDisplay: KCSettings.backButton
        isOutlined: true
        onClicked: root.go("backButton")
    }

    KCButton {
        anchors { right: parent.right; bottom: parent.bottom; margins: KCStyle.largeSpacingSize }
        visible: root.currentState !== root.stateIdle && root.currentState !== root.stateFailure
        enabled: root.currentState !== root.stateVerification || KCCurrentJob.mayFeed
        textToDisplay: (root.currentState === root.stateVerification ? qsTranslate("RfidSettings", "Verify")
                       : root.currentState === root.stateSuccess ? qsTranslate("RfidSettings", "OK") : qsTranslate("RfidSettings", "Next")) + KQLanguageSupport.retranslate
        onClicked: {
            if (root.currentState === root.stateVerification) {
                root.verify();
                return;
            }
            if (root.currentState === root.stateSuccess)
                root.keepValues();
            root.go("next");
        }
    }

    RfidManualOverrideFailureHandler {
        parent: root
        visible: root.currentState === root.stateFailure
        failureBodyText: qsTranslate("RfidSettings", "Antenna cannot determine target RFID labels.\n\n") + KQLanguageSupport.retranslate + root.getRecommendedText()
                         + (root.verifyFailedAtTagOffset() ? root.failureTagOffsetText : root.failurePowerText) + root.failureTechSupportText
        onTryAgain: root.go("tryAgain")
        onCancel: root.go("cancel")
        onExit: exitConfirmation.ask()
    }

    CalibrationInProgress {
        visible: root.isVerifying
        showCalibratingText: false
    }

    Question {
        id: headOpenPopup

        title: root.verificationTitleText
        body: qsTranslate("RfidSettings", "Printhead is open.\n\nClose printhead to proceed.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.oKButton()
        icon: KQMessagePresenter.errorIcon()
    }

    Question {
        id: exitConfirmation

        title: RfidEncoderSettings.warningTitle
        body: qsTranslate("RfidSettings", "Manual RFID Override will remain enabled.\n\nYou can fine-tune tag encoding performance at any time via Settings>RFID>Antenna and Power Settings, where you can adjust tag offset, antenna selection, and RFID transmission power.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.confirmCancelButtons()
        icon: KQMessagePresenter.warningIcon()
        onAnswered: accepted => {
            if (accepted)
                root.go("exit");
        }
    }
}
