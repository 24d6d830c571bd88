import QtQuick
import KCControls
import KCSupport
import Settings

/// Counts how often the sensor behind the peeled label becomes free.
TestPage {
    id: root

    property int sensorToggleCount: 0
    readonly property bool labelTakenSensor: KQSensorsInfoInterface.peelLabelTakenTofSensorBlocked
    readonly property bool headOpenError: DiagnosticsSettings.headOpenError

    function stop() {
        KQPrinterAccessoryMode.monitorPeelLabelTakenSensor = false;
    }

    function startAnew() {
        sensorToggleCount = 0;
        stop();
    }

    button.textToDisplay: qsTranslate("Settings", "Test") + KQLanguageSupport.retranslate
    button.enabled: !KQPrinterAccessoryMode.monitorPeelLabelTakenSensor && !headOpenError
    onButtonClicked: KQPrinterAccessoryMode.monitorPeelLabelTakenSensor = true
    onPageShown: startAnew()
    onPageHidden: startAnew()
    onHeadOpenErrorChanged: if (headOpenError) stop()
    onLabelTakenSensorChanged: {
        if (labelTakenSensor)
            return;
        ++sensorToggleCount;
        stop();
    }

    Column {
        anchors { left: parent.left; leftMargin: KCStyle.getOptimumSize(10, 30); right: parent.right; rightMargin: KCStyle.largeSpacingSize }
        y: root.contentTop
        spacing: KCStyle.normalSpacingSize

        KCText {
            width: parent.width
            text: (qsTranslate("Settings", "Sensor toggled count: %1") + KQLanguageSupport.retranslate).arg(root.sensorToggleCount)
            wrapMode: Text.Wrap
            color: KCStyle.mainTextBlack
            font.bold: true
        }

        KCText {
            width: parent.width
            text: qsTranslate("Settings", "1. Close printhead.\n2. Click \"Test\".\n3. Block and unblock the sensor.\n4. Observe the increase in toggled count.") + KQLanguageSupport.retranslate
            wrapMode: Text.Wrap
            color: KCStyle.mainTextBlack
        }
    }
}
