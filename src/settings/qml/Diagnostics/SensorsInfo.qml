pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport
import Settings

/// What each of the printer's sensors says now.
Item {
    id: root

    readonly property int mediaAnalogSensorThreshold: 800

    function has(...features) {
        return features.some(feature => KQFeatures.exists(feature));
    }

    function constructDataModel() {
        const sensors = KQSensorsInfoInterface, analog = KQAnalogSensorsInfoInterface, printhead = KQPrintHeadInfoInterface;
        const inkjet = has(KCFeatures.inkjet), accessories = has(KCFeatures.plugAndPlayAccessory), lever = has(KCFeatures.lockLever);
        const opens = has(KCFeatures.inkjet, KCFeatures.printheadOpenSensor);
        const moves = has(KCFeatures.moveablePrinthead), stops = has(KCFeatures.moveablePrintheadMultiplePositions);
        const single = has(KCFeatures.singleMediaSensorNotchAndGap), twoSided = has(KCFeatures.inboardOutboardSensors);
        const accessory = accessories ? KQPrinterAccessoryMode.postPrintAccessoryType : KCSettings.accessoryTearBar;
        const cutter = [KCSettings.accessoryCutter, KCSettings.accessoryPerfCutter].includes(accessory);
        const peeler = [KCSettings.accessoryPeelWithoutLabelTakenSensor, KCSettings.accessoryPeelWithLabelTakenSensor].includes(accessory);

        const rows = [];
        const state = (title, isPresent, value) => { if (isPresent) rows.push({ title: title + KQLanguageSupport.retranslate, value }); };
        const measured = (title, isPresent, value) => { if (isPresent) rows.push({ title: title + KQLanguageSupport.retranslate, value, isAnalog: true }); };

        state(qsTranslate("SensorsInfo", "Cover Open"), opens, sensors.headOpen);
        state(qsTranslate("SensorsInfo", "Printhead Locking Lever Sensor"), !opens && lever, sensors.headOpen);
        state(qsTranslate("SensorsInfo", "Cover"), !opens && !lever, sensors.doorOpen);
        state(qsTranslate("SensorsInfo", "Cutter Away"), inkjet, sensors.cutterAwaySensor);
        state(qsTranslate("SensorsInfo", "End of Roll Detected"), inkjet, sensors.endOfRollDetected);
        state(qsTranslate("SensorsInfo", "Center Notch"), has(KCFeatures.centerNotchSensor) && !single, !sensors.centerNotchSensor);
        state(qsTranslate("SensorsInfo", "Printhead Pressure Upper Sensor"), moves && stops, sensors.printheadLiftSensor1);
        state(qsTranslate("SensorsInfo", "Printhead Pressure Lower Sensor"), moves && stops, sensors.printheadLiftSensor2);
        state(qsTranslate("SensorsInfo", "Printhead Lift"), moves && !stops, sensors.printHeadLiftSensor);
        state(qsTranslate("SensorsInfo", "Media Sensor"), single, analog.mediaAnalogSensor > mediaAnalogSensorThreshold);
        state(qsTranslate("SensorsInfo", "Media Sensor Home Position"), single, sensors.mediaSensorMoverHomeSensor);
        state(qsTranslate("SensorsInfo", "Label Roll Hanger Media Load Sensor"), has(KCFeatures.haldenMediaSupport), sensors.mediaTofSensorBlocked);
        state(qsTranslate("SensorsInfo", "Wiper"), has(KCFeatures.wiper), !sensors.wiperSensor);
        state(qsTranslate("SensorsInfo", "Ribbon Direction Sensor"), has(KCFeatures.ribbonDirectionSensor), sensors.ribbonDirectionSensor);
        measured(qsTranslate("SensorsInfo", "Inboard Gap Sensor"), inkjet, analog.inboardGapSensorValue);
        measured(qsTranslate("SensorsInfo", "Inboard Notch Sensor"), inkjet, analog.inboardNotchSensorValue);
        measured(qsTranslate("SensorsInfo", "Outboard Gap Sensor"), inkjet, analog.outboardGapSensorValue);
        measured(qsTranslate("SensorsInfo", "Outboard Notch Sensor"), inkjet, analog.outboardNotchSensorValue);
        state(qsTranslate("SensorsInfo", "Ribbon Motion Sensor"), !inkjet && !twoSided, sensors.ribbonSensor);
        state(qsTranslate("SensorsInfo", "Edge Notch"), !inkjet && !twoSided && !single && !has(KCFeatures.edgeNotchAnalogSensor), sensors.edgeNotchSensor);
        state(qsTranslate("SensorsInfo", "Leading Edge Sensor"), !inkjet && !twoSided && !has(KCFeatures.leadingEdgeAnalogSensor), sensors.leadingEdgeSensor);
        state(qsTranslate("SensorsInfo", "Ribbon Motion Sensor"), !inkjet && twoSided, sensors.ribbonOutSensor);
        measured(qsTranslate("SensorsInfo", "Outboard Sensor"), !inkjet && twoSided, analog.outboardValue.toFixed(2));
        measured(qsTranslate("SensorsInfo", "Inboard Sensor"), !inkjet && twoSided, analog.inboardValue.toFixed(2));
        state(qsTranslate("SensorsInfo", "Cutter Door Sensor"), cutter, sensors.accessoryPresentSensor);
        state(qsTranslate("SensorsInfo", "Cutter Home Sensor"), cutter, sensors.cutterHomeSensor);
        state(qsTranslate("SensorsInfo", "Peel Door Sensor"), peeler, sensors.accessoryPresentSensor);
        state(qsTranslate("SensorsInfo", "Inernal Rewinder Sensor"), peeler, sensors.rewindFullSensor);
        state(qsTranslate("SensorsInfo", "Cutter"), !accessories && !lever, sensors.cutterHomeSensor);
        measured(qsTranslate("SensorsInfo", "Ambient Temperature"), has(KCFeatures.ambientTemperatureSensor), analog.ambientTemperature.toFixed(0) + "ºC");
        measured(qsTranslate("SensorsInfo", "Center Notch"), has(KCFeatures.centerNotchAnalogSensor), analog.centerNotchAnalogSensor);
        measured(qsTranslate("SensorsInfo", "Edge Notch"), has(KCFeatures.edgeNotchAnalogSensor), analog.edgeNotchAnalogSensor);
        measured(qsTranslate("SensorsInfo", "Leading Edge Sensor"), has(KCFeatures.leadingEdgeAnalogSensor), analog.leadingEdgeAnalogSensor);
        measured(qsTranslate("SensorsInfo", "Gap"), !inkjet && has(KCFeatures.gapSensor) && !single, analog.gapSensor);
        measured(qsTranslate("SensorsInfo", "Printhead Resistor"), !inkjet, printhead.printHeadResistorFactoryValue + " " + qsTranslate("SensorsInfo", "ohms"));
        measured(qsTranslate("SensorsInfo", "Printhead Temperature"), !inkjet, analog.printHeadTemp.toFixed(2) + "ºC");
        measured(qsTranslate("SensorsInfo", "Printhead Temperature Slot 1"), inkjet, analog.printHeadTemperatureMonoValue.toFixed(2) + "ºC");
        measured(qsTranslate("SensorsInfo", "Printhead Temperature Slot 2"), inkjet, analog.printHeadTemperatureCmyValue.toFixed(2) + "ºC");
        measured(qsTranslate("SensorsInfo", "Printhead Voltage"), !inkjet, analog.printHeadVoltage.toFixed(2) + "V");
        measured(qsTranslate("SensorsInfo", "Printhead Voltage"), inkjet, analog.printHeadVoltageAdcValue.toFixed(2) + "V");
        measured(qsTranslate("SensorsInfo", "Battery Voltage"), has(KCFeatures.battery), analog.batteryVoltage.toFixed(2) + "V");
        return rows;
    }

    anchors { fill: parent; topMargin: DiagnosticsSettings.tabAreaClearanceMargin }

    InfoList {
        anchors { fill: parent; leftMargin: DiagnosticsSettings.listMargin; rightMargin: KCStyle.smallSpacingSize }
        model: root.constructDataModel()
        row: Item {
            id: line

            property var modelData
            property int index
            readonly property bool isAnalog: modelData.isAnalog === true

            anchors.fill: parent

            KCBoolSensorInfo {
                visible: !line.isAnalog
                monochrome: true
                indicatorSize: 0.8 * height
                rightMargin: value.rightMargin
                dataTitle: line.modelData.title
                sensorState: !line.isAnalog && line.modelData.value
            }

            KCTextSensorInfo {
                id: value

                visible: line.isAnalog
                rightMargin: KCStyle.getOptimumSize(12, 38)
                dataTitle: line.modelData.title
                dataToDisplay: line.modelData.value
            }
        }
    }
}
