import QtQuick

/// Reads in the pages that a tap may open next while the user still looks, so that he need not wait
/// for them.
Timer {
    property var pages: []
    /// Holds them.
    property var types: []
    readonly property bool isRead: types.length > 0 && types.every(type => type.status !== Component.Loading)

    running: true
    interval: 200
    onTriggered: types = pages.map(url => Qt.createComponent(url, Component.Asynchronous))
}
