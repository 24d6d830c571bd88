pragma Singleton
import QtQml

/// The printer's clock, to the minute.
QtObject {
    id: root

    /// Set by the program: how far the printer is ahead of this machine.
    property int secondsAhead: 0
    property date now: new Date()
    readonly property string timeText: Qt.formatTime(now, KQDisplayPreferences.hourFormat24 ? "HH:mm" : "h:mm AP")
    readonly property string dateText: now.toLocaleDateString(locale())

    function locale() {
        return Qt.locale(KQLanguageSupport.virtualKbLocale(KQLanguageSupport.currentLanguageIndex));
    }

    /// In figures, all of the same width.
    function shortDate(date) {
        const format = locale().dateFormat(Locale.ShortFormat);
        return date.toLocaleDateString(locale(), format.replace(/y+/, "yyyy").replace(/M+/, "MM").replace(/d+/, "dd"));
    }

    /// The printer's logs and strips have the month in front: "03/02/2026 12:30:00".
    function shownTime(stamp) {
        const [day, time] = stamp.split(" ");
        const [month, date, year] = day.split("/");
        // Not at midnight, which some days lack.
        return time ? shortDate(new Date(year, month - 1, date, 12)) + " " + time : "";
    }

    function read() {
        now = new Date(Date.now() + 1000 * secondsAhead);
    }

    onSecondsAheadChanged: read()

    // The printer's clock may be set at any time.
    readonly property Timer beat: Timer {
        interval: 5000
        running: true
        repeat: true
        onTriggered: root.read()
    }
}
