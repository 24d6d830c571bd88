import KCControls
import KCSupport
import Settings

/// Whether the user's labels have tags. Smart labels tell it themselves.
KCDynamicSwitchButton {
    id: root

    objectName: "RfidEncoderMenuSwitchButton"
    visible: !KCDisplayValues.isLabelSmart()
    on: KQRfidInterface.manualLabelIsRfidMedia
    onSwitchState: state => {
        if (state === KCSettings.switchOff)
            disableRfidConfirmPopup.ask();
        else
            KQRfidInterface.manualLabelIsRfidMedia = true;
    }

    Question {
        id: disableRfidConfirmPopup

        title: qsTranslate("RfidSettings", "Disable RFID") + KQLanguageSupport.retranslate
        body: qsTranslate("RfidSettings", "By disabling RFID, you will no longer be able to encode and print RFID labels.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.confirmCancelButtons()
        icon: KQMessagePresenter.infoIcon()
        onAnswered: accepted => {
            if (accepted)
                KQRfidInterface.manualLabelIsRfidMedia = false;
            root.settle();
        }
    }
}
