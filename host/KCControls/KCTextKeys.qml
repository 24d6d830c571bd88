pragma Singleton
import QtQuick
import KCSupport

/// The keys for text that all keyboard pages share. They are made when the first page needs them, and
/// named by file only: an import of this module would else bring all of Qt's keyboard.
Item {
    id: root

    property var panel
    readonly property var locales: panel ? panel.locales : []

    function showIn(item) {
        panel = panel ?? KCFunctional.loadComponent(Qt.resolvedUrl("KCTextPanel.qml"), root);
        panel.showIn(item);
    }

    function showNextLocale() {
        panel.showNextLocale();
    }
}
