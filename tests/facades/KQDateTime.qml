import QtQml

QtObject {
    property int currentTimeZone: 0
    property bool daylightSavingEnabled: true
    property var sent: []

    function setDateTime(...parts) {
        sent.push(parts);
    }
}
