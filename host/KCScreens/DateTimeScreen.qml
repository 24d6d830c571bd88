import QtQuick
import KCSupport

/// Sets the printer's clock, its time zone, and how times are shown.
MenuListSingleLine {
    id: root

    readonly property int date: 0
    readonly property int time: 1
    readonly property int timeZone: 2
    /// By button index.
    readonly property var pages: [dateEditor, timeEditor, zoneList]
    readonly property int hourFormatRow: 2

    /// By KQDateTime.currentTimeZone.
    readonly property var zones: translated([
        "UTC",
        qsTr("US Pacific") + " (UTC-08:00)",
        qsTr("US Mountain") + " (UTC-07:00)",
        qsTr("US Central") + " (UTC-06:00)",
        qsTr("US Eastern") + " (UTC-05:00)",
        qsTr("Central Europe") + " (UTC+01:00)",
        qsTr("Egypt") + " (UTC+02:00)",
        qsTr("Middle East") + " (UTC+02:00)",
        qsTr("India") + " (UTC+05:30)",
        qsTr("Bangladesh") + " (UTC+06:00)",
        qsTr("Vietnam") + " (UTC+07:00)",
        qsTr("China, Taiwan") + " (UTC+08:00)",
        qsTr("Japan") + " (UTC+09:00)",
        qsTr("Central Australia") + " (UTC+09:30)",
        qsTr("Eastern Australia") + " (UTC+10:00)",
        qsTr("Solomon Islands") + " (UTC+11:00)",
        qsTr("New Zealand") + " (UTC+12:00)"
    ])

    // In a binding, reading "retranslate" builds the list anew when the language changes.
    function translated(texts) {
        KQLanguageSupport.retranslate;
        return texts;
    }

    function openPage() {
        return pages.find(page => page.visible);
    }

    function handleBack() {
        (openPage() ?? root).close();
        return true;
    }

    function handleHome() {
        openPage()?.close();
        close();
    }

    // What the user did not change is taken from the clock as it runs now.
    function storeDate(year, month, day) {
        const now = KCClock.now;
        KQDateTime.setDateTime(year, month, new Date(year, month, day, 12).getDay(), day, now.getHours(), now.getMinutes(), now.getSeconds());
    }

    function storeTime(start, hour, minute) {
        const now = KCClock.now;
        // Meanwhile a new hour may have begun.
        const time = minute === start.getMinutes() ? [(hour + now.getHours() - start.getHours() + 24) % 24, now.getMinutes()] : [hour, minute];
        KQDateTime.setDateTime(now.getFullYear(), now.getMonth(), now.getDay(), now.getDate(), ...time, now.getSeconds());
    }

    model: [
        [date, qsTr("Date") + KQLanguageSupport.retranslate, KCClock.dateText],
        [time, qsTr("Time") + KQLanguageSupport.retranslate, KCClock.timeText],
        [KCSettings.menuSwitchButtonIndex, qsTr("24-Hour Clock") + KQLanguageSupport.retranslate, KQDisplayPreferences.hourFormat24],
        [timeZone, qsTr("Time Zone") + KQLanguageSupport.retranslate, zones[KQDateTime.currentTimeZone] ?? ""],
        [KCSettings.menuSwitchButtonIndex, qsTr("Daylight Saving Time") + KQLanguageSupport.retranslate, KQDateTime.daylightSavingEnabled]
    ]
    onSelected: index => pages[index].visible = true
    onSwitchState: (position, state) => {
        const isOn = state === KCSettings.switchOn;
        if (position === hourFormatRow)
            KQDisplayPreferences.hourFormat24 = isOn;
        else
            KQDateTime.daylightSavingEnabled = isOn;
    }

    // The printer sets its clock a moment after it was told.
    Timer {
        interval: 1000
        repeat: true
        running: root.visible
        onTriggered: KCClock.read()
    }

    DateTimeEditor {
        id: dateEditor

        objectName: "date"
        visible: false
        onChanged: root.storeDate(year, month, day)
    }

    DateTimeEditor {
        id: timeEditor

        objectName: "time"
        visible: false
        setsTime: true
        onChanged: root.storeTime(start, hour, minute)
    }

    MenuListWithRadio {
        id: zoneList

        readonly property string title: qsTr("Time Zone") + KQLanguageSupport.retranslate
        readonly property url titleIcon: "qrc:/KCControls/images/settings.svg"

        objectName: "zones"
        visible: false
        leftTitleMenuModel: [Qt.resolvedUrl("ScreenTitle.qml")]
        model: root.zones.map((zone, index) => [index, zone])
        selectedIndex: KQDateTime.currentTimeZone
        onSelected: zone => KQDateTime.currentTimeZone = zone
    }
}
