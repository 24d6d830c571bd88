import QtQuick
import QtQuick.VirtualKeyboard
import QtQuick.VirtualKeyboard.Styles
import KCControls
import KCSupport

/// Draws the keyboard of Qt for all languages like the rest of the screen.
KeyboardStyle {
    keyboardDesignWidth: 1024
    keyboardDesignHeight: 280
    keyboardRelativeLeftMargin: 5 / keyboardDesignWidth
    keyboardRelativeRightMargin: 5 / keyboardDesignWidth
    keyboardRelativeTopMargin: 8 / keyboardDesignHeight
    keyboardRelativeBottomMargin: 8 / keyboardDesignHeight

    component KeyFace: KeyPanel {
        id: panel

        // The keys of Qt, whose members the type of "control" does not tell.
        property var key: control
        property alias isEnter: face.isEnter
        property alias isActive: face.isActive
        property alias imageSource: face.imageSource
        property alias text: face.text

        KCKeyFace {
            id: face

            anchors { fill: parent; margins: 3 }
            text: panel.imageSource != "" || !panel.key ? ""
                : panel.key.uppercased ? panel.key.displayText.toUpperCase() : panel.key.displayText
            isFunction: panel.key?.functionKey ?? false
            isPressed: panel.key?.pressed ?? false
        }
    }

    keyboardBackground: Rectangle {
        color: KCStyle.keyboardGround
    }

    keyPanel: KeyFace {
        /// A glove presses for long. Qt takes the key's own sign out of those that a held key offers; of
        /// two it leaves one, which then lies under the finger.
        function offerOwnSign() {
            const signs = Array.from(key?.alternativeKeys ?? []);
            const place = signs.indexOf(key?.text);
            if (place < 0)
                return;
            signs.splice(place, 0, key.text);
            key.alternativeKeys = signs;
        }

        // This sign gives a key a menu that hides the keyboard.
        onKeyChanged: {
            if (key?.smallText === "\u2699")
                key.smallText = "";
            offerOwnSign();
        }
    }

    spaceKeyPanel: KeyFace {}

    // Qt shows its signs while it is held, but a second finger then types letters.
    symbolKeyPanel: KeyFace {
        onKeyChanged: if (key) key.key = Qt.Key_unknown
    }

    modeKeyPanel: KeyFace {}

    // Enter takes touches while it is off too: then the page tells why.
    enterKeyPanel: KeyFace {
        isEnter: true
        isActive: (KCSettings.openKeyboard as KCDynamicVirtualKeyboard)?.enterWorks ?? true
        text: qsTr("Enter") + KQLanguageSupport.retranslate
    }

    backspaceKeyPanel: KeyFace {
        imageSource: "qrc:/KCControls/images/key_backspace.svg"
    }

    shiftKeyPanel: KeyFace {
        imageSource: InputContext.capsLockActive ? "qrc:/KCControls/images/key_shift_locked.svg" : "qrc:/KCControls/images/key_shift.svg"
    }

    // What a held key offers
    alternateKeysListItemWidth: 1.5 * alternateKeysListItemHeight
    alternateKeysListItemHeight: 66 * scaleHint
    alternateKeysListBackground: Rectangle {
        color: KCStyle.keyboardGround
        radius: KCStyle.popupItemRadius
    }
    alternateKeysListDelegate: Item {
        id: alternative

        required property string text

        width: 1.5 * height
        height: ListView.view?.height ?? 0

        KCKeyFace {
            anchors { fill: parent; margins: 3 }
            text: alternative.text
            isPressed: alternative.ListView.isCurrentItem
        }
    }
}
