import QtQml

QtObject {
    property int resets: 0

    function resetCurrentMediaBookmarkSettings() { ++resets; }
}
