pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport

/// Sets the date or the time of day, each of its parts between two buttons.
KCDynamicAppSecondPage {
    id: root

    /// The time of day, not the date.
    property bool setsTime: false
    readonly property string title: (setsTime ? qsTr("Time") : qsTr("Date")) + KQLanguageSupport.retranslate
    readonly property url titleIcon: "qrc:/KCControls/images/settings.svg"

    /// The printer's clock at the first tap.
    property date start
    property int year: 2000
    /// Counted from 0.
    property int month: 0
    property int day: 1
    property int hour: 0
    property int minute: 0
    property bool isChanged: false
    // Not at midnight, which some days lack.
    readonly property int daysInMonth: new Date(year, month + 1, 0, 12).getDate()

    readonly property var dayColumn: ({ text: day, move: by => day = turn(day, by, 1, daysInMonth) })
    readonly property var monthColumn: ({ text: KQLanguageSupport.localizedMonth(month + 1, "MMM") + KQLanguageSupport.retranslate, move: by => month = turn(month, by, 0, 11) })
    readonly property var yearColumn: ({ text: year, move: by => year = turn(year, by, 2000, 2099) })
    readonly property var hourColumn: ({ text: KQDisplayPreferences.hourFormat24 ? twoDigits(hour) : hour % 12 || 12, move: by => hour = turn(hour, by, 0, 23) })
    readonly property var minuteColumn: ({ text: twoDigits(minute), move: by => minute = turn(minute, by, 0, 59) })
    readonly property var halfColumn: ({ text: hour < 12 ? "AM" : "PM", move: () => hour = (hour + 12) % 24 })
    readonly property bool monthIsFirst: {
        KQLanguageSupport.retranslate;
        return KQLanguageSupport.localizedDateHasMonthFirst();
    }
    readonly property var columns: setsTime ? KQDisplayPreferences.hourFormat24 ? [hourColumn, minuteColumn] : [hourColumn, minuteColumn, halfColumn]
        : monthIsFirst ? [monthColumn, dayColumn, yearColumn] : [dayColumn, monthColumn, yearColumn]

    signal changed()

    function readClock() {
        if (isChanged)
            return;
        start = KCClock.now;
        // It may never have been set.
        year = start.getFullYear() < 2000 ? 2026 : start.getFullYear();
        month = start.getMonth();
        day = start.getDate();
        hour = start.getHours();
        minute = start.getMinutes();
    }

    /// The first follows the last.
    function turn(value, by, first, last) {
        return value + by > last ? first : value + by < first ? last : value + by;
    }

    function twoDigits(number) {
        return String(number).padStart(2, "0");
    }

    leftTitleMenuModel: [Qt.resolvedUrl("ScreenTitle.qml")]
    onDaysInMonthChanged: day = Math.min(day, daysInMonth)
    onPageShown: {
        isChanged = false;
        readClock();
    }
    onPageHidden: if (isChanged) changed()

    Connections {
        target: KCClock

        function onNowChanged() {
            root.readClock();
        }
    }

    component Part: Column {
        id: part

        required property int index
        property alias text: value.text

        signal moved(int by)

        width: KCStyle.getOptimumSize(100, 200)

        KCStepButton {
            objectName: `${part.index + 1}+`
            anchors.horizontalCenter: parent.horizontalCenter
            imageSource: "qrc:/KCControls/images/plus.svg"
            onStepped: part.moved(1)
        }

        KCText {
            id: value

            width: parent.width
            height: KCStyle.valuePixelSize * 1.5
            horizontalAlignment: Text.AlignHCenter
            verticalAlignment: Text.AlignVCenter
            color: KCStyle.buttonTextEnabled
            font { pixelSize: KCStyle.valuePixelSize; bold: true }

            KCText {
                x: -width / 2
                height: parent.height
                visible: root.setsTime && part.index === 1
                text: ":"
                verticalAlignment: Text.AlignVCenter
                color: parent.color
                font: parent.font
            }
        }

        KCStepButton {
            objectName: `${part.index + 1}-`
            anchors.horizontalCenter: parent.horizontalCenter
            imageSource: "qrc:/KCControls/images/minus.svg"
            onStepped: part.moved(-1)
        }
    }

    Row {
        anchors { centerIn: parent; verticalCenterOffset: root.appTitleBottom / 2 }

        Repeater {
            model: root.columns.length

            Part {
                text: root.columns[index]?.text ?? ""
                onMoved: by => {
                    root.isChanged = true;
                    root.columns[index].move(by);
                }
            }
        }
    }
}
