import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// How RFID tags are encoded. Without RFID labels all of it is greyed.
MenuListDoubleLine {
    id: root

    readonly property string manualOverride: "ManualOverrideHandlerPage"

    function setPropertyOnIndex(position, isOn) {
        if (!KCDisplayValues.isLabelManual()) {
            // Without labels nothing keeps the choice, and the switch goes back.
            refresh();
            return;
        }
        const tag = model[position][KCSettings.menuItemTagNameIndex];
        if (tag === RfidEncoderSettings.writeOnceRfidTag)
            KQRfidInterface.substrateRfidManualMediaTypeIsWriteOnce = isOn;
        else if (tag === RfidEncoderSettings.rfidEncoderManualOverrideEnabledTag && isOn)
            enableManualOverrideWarning.ask();
        else if (tag === RfidEncoderSettings.rfidEncoderManualOverrideEnabledTag)
            KQRfidInterface.rfidEncoderManualOverrideEnabled = false;
    }

    function resetToDefaults() {
        if (KCDisplayValues.isLabelSmart())
            KQRfidInterface.resetToTalvoDefaultsSmart();
        else if (KCDisplayValues.isLabelManual())
            KQRfidInterface.resetToTalvoDefaultsManual();
        else
            KQRfidInterface.resetToTalvoDefaultsNoLabel();
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidEncoderMenuTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidEncoderMenuSwitchButton.qml")]
    noButtonTextColor: KCStyle.menuFirstLineText
    model: RfidEncoderSettings.rfidEncoderMenuList
    onSelected: index => {
        if (index === RfidEncoderSettings.resetToTalvoDefaults)
            resetDefaultsWarning.ask();
        else
            subPages.open(index);
    }
    onSwitchState: (position, state) => setPropertyOnIndex(position, state === KCSettings.switchOn)

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: RfidEncoderSettings.rfidTxPowerCalibration, name: "RFIDCalibrationPage", url: Qt.resolvedUrl("RfidTxPowerCalibration.qml") },
            { on: RfidEncoderSettings.tagTypeMetalVsNonMetal, name: "TagTypeSettingsPage", url: Qt.resolvedUrl("RfidTagTypeSettings.qml") },
            { on: RfidEncoderSettings.encodeAction, name: "EncodeActionPage", url: Qt.resolvedUrl("RfidEncodeActionSettings.qml") },
            { on: RfidEncoderSettings.antennaSettings, name: "AntennaSettingsMenuPage", url: Qt.resolvedUrl("RfidAntennaSettingsMenu.qml") },
            { on: RfidEncoderSettings.retrySettings, name: "RetrySettingsPage", url: Qt.resolvedUrl("RfidRetrySettingsMenu.qml") },
            { on: RfidEncoderSettings.viewTagData, name: "ViewTagDataPage", url: Qt.resolvedUrl("RfidViewTagData.qml") },
            { on: RfidEncoderSettings.logSettings, name: "LogSettingsPage", url: Qt.resolvedUrl("RfidLogSettingsMenu.qml") },
            { on: root.manualOverride, name: root.manualOverride, url: Qt.resolvedUrl("RfidManualOverrideHandler.qml"),
              before: () => PrinterAccessoryModeSettings.activeOffsetAdjustment = PrinterAccessoryModeSettings.rfidManualOverrideTagOffset }
        ]
    }

    Rectangle {
        objectName: "hideMenuPanel"
        anchors { fill: parent; topMargin: root.appTitleBottom }
        visible: !KCDisplayValues.isRfidModeActive()
        color: KCStyle.inactiveAccentGray
        opacity: 0.35

        KCTouchShield {}
    }

    Question {
        id: enableManualOverrideWarning

        title: RfidEncoderSettings.warningTitle
        body: qsTranslate("Settings", "By enabling Manual Override mode, you will be in full control with changing tag offset, antenna selection and RFID transmission power for reliable tag encoding.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.confirmCancelButtons()
        icon: KQMessagePresenter.warningIcon()
        onAnswered: accepted => {
            // Only the manual labels can leave the override.
            if (accepted && KCDisplayValues.isLabelManual()) {
                KQRfidInterface.rfidEncoderManualOverrideEnabled = true;
                subPages.open(root.manualOverride);
            }
            // The switch shows again what holds.
            root.refresh();
        }
    }

    Question {
        id: resetDefaultsWarning

        title: RfidEncoderSettings.warningTitle
        body: qsTranslate("Settings", "Resetting these values will undo any changes you have made and set RFID Settings back to Talvo default values.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.confirmCancelButtons()
        icon: KQMessagePresenter.warningIcon()
        onAnswered: accepted => {
            if (accepted)
                root.resetToDefaults();
        }
    }
}
