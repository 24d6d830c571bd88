pragma Singleton
import QtQuick

/// The keys for text that all keyboard pages share. They are named by file only: an import of this
/// module would else bring all of Qt's keyboard.
Item {
    id: root

    readonly property var panel: loader.item
    /// In no window they are "visible" too.
    readonly property bool areShown: panel !== null && panel.visible && panel.Window.window !== null
    readonly property var locales: panel ? panel.locales : []

    /// Makes the keys while nobody waits for them.
    function prepare() {
        loader.active = true;
    }

    function showIn(item) {
        prepare();
        panel.showIn(item);
    }

    function showNextLocale() {
        panel.showNextLocale();
    }

    /// Of a text that is longer than its field, a finger reaches only the letters that show, and Backspace takes those before
    /// the cursor.
    function showAroundCursor(input) {
        input.ensureVisible(Math.min(input.length, input.cursorPosition + 5));
        input.ensureVisible(Math.max(0, input.cursorPosition - 5));
    }

    Loader {
        id: loader

        // At once: of keys that come one by one, Qt leaves some without width for good.
        active: false
        source: "KCTextPanel.qml"
    }
}
