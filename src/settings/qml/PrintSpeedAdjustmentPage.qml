import QtQuick
import KCScreens
import KCSupport
import Settings

/// Sets the print speed in whole inches per second. It warns once when the speed passes the default.
SettingsSlider {
    id: root

    readonly property int newSpeed: currentValue * SettingsSettings.milsPerInch
    /// The last accepted speed, in mils per second. This one is stored.
    property int currentSpeed: 0
    readonly property bool usesRfid: KCDisplayValues.isRfidModeActive()

    function toInches(speed) {
        return Math.round(speed / SettingsSettings.milsPerInch);
    }

    function judge() {
        // The printer has changed it.
        if (!isMoved())
            currentSpeed = KQPrintSpeed.currentSpeed;
        const accepted = toInches(currentSpeed);
        if (currentValue === accepted)
            return;
        const warns = !KQFeatures.exists(KCFeatures.haldenMediaSupport) || usesRfid;
        if (warns && currentValue > defaultValue && accepted <= defaultValue) {
            sliderMovementEnabled = false;
            warning.ask();
        } else {
            currentSpeed = newSpeed;
        }
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PrintSpeedTitleAndIcon.qml")]
    type: KCSettings.sliderNumeric
    minimumValue: SettingsSettings.printSpeedMinimum
    maximumValue: toInches(KQPrintSpeed.maxSpeed)
    stepSize: SettingsSettings.printSpeedStepSize
    initialValue: toInches(KQPrintSpeed.currentSpeed)
    defaultValue: toInches(KQPrintSpeed.defaultSpeed)
    decreaseText: qsTr("Slower") + KQLanguageSupport.retranslate
    increaseText: qsTr("Faster") + KQLanguageSupport.retranslate
    overrideTooltip: true
    customTooltipText: SettingsSettings.getCurrentPrintSpeedString(newSpeed)
    onNewSpeedChanged: if (visible && !pressed) judge()
    onPressedChanged: if (!pressed) judge()
    onDefaultsReset: {
        KQPrintSpeed.currentSpeed = KQPrintSpeed.defaultSpeed;
        currentSpeed = KQPrintSpeed.defaultSpeed;
    }
    onPageShown: currentSpeed = KQPrintSpeed.currentSpeed
    // The slider may end above a maximum that is no whole number of inches.
    onPageHidden: if (isMoved()) KQPrintSpeed.currentSpeed = Math.min(currentSpeed, KQPrintSpeed.maxSpeed)

    Question {
        id: warning

        title: SettingsSettings.printingList[SettingsSettings.printSpeed][KCSettings.menuItemNameIndex]
        body: (root.usesRfid ? qsTranslate("Settings", "Print speed is faster than recommended.\n\nContinuing may affect encoding accuracy and print quality.")
                             : qsTr("Print speed is faster than recommended.\n\nContinuing may affect print quality.")) + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.oKCancelButtons()
        icon: KQMessagePresenter.warningIcon()
        onAnswered: accepted => {
            if (accepted)
                root.currentSpeed = root.newSpeed;
            else
                root.setSliderValue(root.toInches(root.currentSpeed));
            root.sliderMovementEnabled = true;
        }
    }
}
