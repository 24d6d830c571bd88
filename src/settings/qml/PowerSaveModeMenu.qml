import QtQuick
import KCScreens
import KCSupport
import Settings

/// When the printer dims its screen, sleeps and switches itself off.
MenuListSingleLine {
    id: root

    readonly property int disableSleep: 0
    readonly property int defaultStep: 5
    readonly property int sleepTimeMin: 5
    readonly property int sleepTimeMax: 31
    readonly property int sleepTimeDefaultBattery: 15
    readonly property int sleepTimeDefaultAcPower: 31
    readonly property int autoShutdownStep: 1
    readonly property int autoShutdownMin: 1
    readonly property int autoShutdownDefault: 2
    readonly property int autoShutdownMax: 5
    readonly property int minutesPerHour: 60
    readonly property var autoDimFixedValues: [5, 15, 30]

    //: 'min' here means minute
    readonly property string minuteString: qsTr("min") + KQLanguageSupport.retranslate
    //: 'hr' here means hour
    readonly property string hourString: qsTr("hr") + KQLanguageSupport.retranslate
    readonly property string maxText: qsTr("Never") + KQLanguageSupport.retranslate

    readonly property bool hasBattery: KQFeatures.exists(KCFeatures.battery)
    readonly property bool hasOnlyBattery: KQFeatures.exists(KCFeatures.batteryOnly)

    /// The position is the button index. The last place of a slider means never, which is stored as 0.
    readonly property var menuItemProps: [
        {
            isPresent: hasBattery && !hasOnlyBattery,
            label: qsTr("Battery") + KQLanguageSupport.retranslate,
            icon: "ic_battery_power_page.svg",
            value: KQPowerSaveMode.sleepTimeBattery,
            unit: minuteString,
            defaultValue: sleepTimeDefaultBattery,
            store: minutes => KQPowerSaveMode.sleepTimeBattery = minutes
        },
        {
            isPresent: !hasOnlyBattery,
            label: qsTr("AC Power") + KQLanguageSupport.retranslate,
            icon: "ic_ac_power_page.svg",
            value: KQPowerSaveMode.sleepTimeAcPower,
            unit: minuteString,
            defaultValue: sleepTimeDefaultAcPower,
            store: minutes => KQPowerSaveMode.sleepTimeAcPower = minutes
        },
        {
            isPresent: hasOnlyBattery,
            label: qsTr("Auto Dim") + KQLanguageSupport.retranslate,
            icon: "ic_battery_power_page.svg",
            value: KQPowerSaveMode.sleepTimeBattery,
            unit: minuteString,
            stops: [...autoDimFixedValues, sleepTimeMax],
            defaultValue: sleepTimeDefaultBattery,
            store: minutes => KQPowerSaveMode.sleepTimeBattery = minutes
        },
        {
            isPresent: hasOnlyBattery,
            label: qsTr("Auto Shutdown") + KQLanguageSupport.retranslate,
            icon: "ic_title_shutdown.svg",
            value: KQPowerSaveMode.autoShutdownBattery / minutesPerHour,
            unit: hourString,
            minimum: autoShutdownMin,
            maximum: autoShutdownMax,
            step: autoShutdownStep,
            defaultValue: autoShutdownDefault,
            store: hours => KQPowerSaveMode.autoShutdownBattery = hours * minutesPerHour
        }
    ]

    function constructItems() {
        return menuItemProps
            .map(({label, value, unit}, index) => [index, label, value === disableSleep ? maxText : `${value} ${unit}`])
            .filter(([index]) => menuItemProps[index].isPresent);
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PowerSaveModeTitleAndIcon.qml")]
    model: constructItems()
    onSelected: index => subPages.open(index)

    SubPages {
        id: subPages

        menu: root
        pages: root.menuItemProps.map((entry, index) => ({ on: index, item: slider, before: () => slider.btnIndex = index }))
    }

    SettingsSlider {
        id: slider

        /// The entry that is edited.
        property int btnIndex: SettingsSettings.noButton
        readonly property var entry: root.menuItemProps[btnIndex] ?? root.menuItemProps[0]

        objectName: "slider"
        visible: false
        leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/PowerSaveSliderTitleAndIcon.qml")]
        type: KCSettings.sliderNumeric
        minimumValue: entry.minimum ?? root.sleepTimeMin
        maximumValue: entry.maximum ?? root.sleepTimeMax
        stepSize: entry.step ?? root.defaultStep
        stops: entry.stops ?? []
        initialValue: entry.value > root.disableSleep ? entry.value : maximumValue
        defaultValue: entry.defaultValue
        unit: entry.unit
        displayUnit: true
        // Another program may have stored a time beyond the slider's.
        specialMaxText: isMoved() || entry.value <= root.disableSleep
        maxText: root.maxText
        decreaseText: `${minimumValue} ${unit}`
        increaseText: root.maxText
        onPageHidden: {
            if (isMoved())
                entry.store(currentValue >= maximumValue ? root.disableSleep : currentValue);
            btnIndex = SettingsSettings.noButton;
        }
    }
}
