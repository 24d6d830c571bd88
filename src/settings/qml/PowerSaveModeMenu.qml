import QtQuick
import KCScreens
import KCSupport
import Settings

/// When the printer dims its screen, sleeps and switches itself off.
MenuListSingleLine {
    id: root

    readonly property int disableSleep: 0
    /// The last place of each slider, beyond every time that another program may have stored.
    readonly property real never: 1e9
    readonly property int sleepTimeDefaultBattery: 15
    readonly property int autoShutdownDefault: 2
    readonly property int minutesPerHour: 60
    readonly property var sleepTimes: [5, 10, 15, 20, 25, 30]
    readonly property var autoDimFixedValues: [5, 15, 30]
    readonly property var autoShutdownHours: [1, 2, 3, 4]

    //: 'min' here means minute
    readonly property string minuteString: qsTr("min") + KQLanguageSupport.retranslate
    //: 'hr' here means hour
    readonly property string hourString: qsTr("hr") + KQLanguageSupport.retranslate
    readonly property string maxText: qsTr("Never") + KQLanguageSupport.retranslate

    readonly property bool hasBattery: KQFeatures.exists(KCFeatures.battery)
    readonly property bool hasOnlyBattery: KQFeatures.exists(KCFeatures.batteryOnly)

    /// The position is the button index.
    readonly property var menuItemProps: [
        {
            isPresent: hasBattery && !hasOnlyBattery,
            label: qsTr("Battery") + KQLanguageSupport.retranslate,
            icon: "ic_battery_power_page.svg",
            value: KQPowerSaveMode.sleepTimeBattery,
            unit: minuteString,
            stops: sleepTimes,
            defaultValue: sleepTimeDefaultBattery,
            store: minutes => KQPowerSaveMode.sleepTimeBattery = minutes
        },
        {
            isPresent: !hasOnlyBattery,
            label: qsTr("AC Power") + KQLanguageSupport.retranslate,
            icon: "ic_ac_power_page.svg",
            value: KQPowerSaveMode.sleepTimeAcPower,
            unit: minuteString,
            stops: sleepTimes,
            defaultValue: never,
            store: minutes => KQPowerSaveMode.sleepTimeAcPower = minutes
        },
        {
            isPresent: hasOnlyBattery,
            label: qsTr("Auto Dim") + KQLanguageSupport.retranslate,
            icon: "ic_battery_power_page.svg",
            value: KQPowerSaveMode.sleepTimeBattery,
            unit: minuteString,
            stops: autoDimFixedValues,
            defaultValue: sleepTimeDefaultBattery,
            store: minutes => KQPowerSaveMode.sleepTimeBattery = minutes
        },
        {
            isPresent: hasOnlyBattery,
            label: qsTr("Auto Shutdown") + KQLanguageSupport.retranslate,
            icon: "ic_title_shutdown.svg",
            value: KQPowerSaveMode.autoShutdownBattery / minutesPerHour,
            unit: hourString,
            stops: autoShutdownHours,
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
        stops: [...entry.stops, root.never]
        initialValue: entry.value > root.disableSleep ? entry.value : root.never
        defaultValue: entry.defaultValue
        unit: entry.unit
        displayUnit: true
        specialMaxText: true
        maxText: root.maxText
        decreaseText: `${entry.stops[0]} ${unit}`
        increaseText: root.maxText
        onPageHidden: {
            if (isMoved())
                entry.store(currentValue === root.never ? root.disableSleep : currentValue);
            btnIndex = SettingsSettings.noButton;
        }
    }
}
