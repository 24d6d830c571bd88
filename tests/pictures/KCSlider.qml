import QtQuick
import KCControls

/// Left to right, top to bottom: a range that ends with "Never", a locked handle, write-once, long texts.
Grid {
    id: root

    anchors.fill: parent
    columns: 2

    component Sample: KCSlider {
        width: root.width / 2
        height: root.height / 2
        decreaseText: "5 min"
        increaseText: "Never"
    }

    Sample {
        minimumValue: 5
        maximumValue: 31
        stepSize: 5
        initialValue: 31
        defaultValue: 15
        specialMaxText: true
        maxText: "Never"
    }

    Sample {
        stepSize: 50
        initialValue: 50
        sliderMovementEnabled: false
        overrideTooltip: true
        customTooltipText: "Medium"
        decreaseText: "Less Pressure"
        increaseText: "More Pressure"
    }

    Sample {
        enabled: false
        initialValue: 30
        unit: "dBm"
        displayUnit: true
        resetDefaultVisible: false
    }

    Sample {
        initialValue: 100
        overrideTooltip: true
        customTooltipText: "Größtmögliche Geschwindigkeit"
        decreaseText: "Geringerer Anpressdruck"
        increaseText: "Größerer Anpressdruck"
    }
}
