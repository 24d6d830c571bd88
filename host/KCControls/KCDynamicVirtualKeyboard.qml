import QtQuick
import KCSupport

/// A page to enter a text or a number. It lies over the whole application, and its children with it.
/// Enter and Cancel hide it before they report, so that a handler can show it again at once.
Item {
    id: root

    default property alias content: page.data
    property string labelText: ""
    property bool isPassword: false
    /// Digits and formatted numbers get a number pad.
    property int inputMethodHints: Qt.ImhNone
    readonly property bool isNumber: (inputMethodHints & (Qt.ImhDigitsOnly | Qt.ImhFormattedNumbersOnly)) !== 0
    property var numberSigns: inputMethodHints & Qt.ImhFormattedNumbersOnly ? ["-", "."] : []
    /// The first key, or what is scanned, takes the place of the old text.
    property bool replacesText: true
    property RegularExpressionValidator inputValidator: null
    property int minLength: 1
    property int maxCharactersAllowed: 32767
    /// The text as it stands; enteredInputText lacks what the keyboard has not finished.
    readonly property string inputText: form ? form.text : enteredInputText
    property string enteredInputText: ""
    property bool currentTextValid: isInputValid(inputText)
    /// An action of EnterKeyAction, or whether Enter works. None or false: it is off.
    property var enterKeyAction: currentTextValid
    readonly property bool enterWorks: enterKeyAction ? true : false
    /// Why Enter is off. Pages that tell it themselves set it empty.
    property string enterOffReason: (inputText === "" ? qsTr("Nothing entered") : inputText.length < minLength ? qsTr("At least %1 characters").arg(minLength) : qsTr("Not valid"))
                                    + KQLanguageSupport.retranslate

    /// A KCKeyboardForm. It is made a moment after the page, so that neither lets the user wait.
    readonly property var form: loader.item

    // What had the focus, the keys and Back before: it gets them again.
    property Item coveredFocus: null
    property Item coveredKeys: null
    property Item coveredKeyboard: null

    /// Where the page's own lines begin.
    readonly property alias entryPlace: entry
    readonly property var entryBottomAnchor: entry.bottom
    readonly property var entryLeftAnchor: entry.left
    readonly property real margins: KCStyle.smallSpacingSize

    signal search(string value)
    signal cancelled()

    /// Also a number, or nothing.
    function setInputText(text) {
        enteredInputText = String(text ?? "");
    }

    function clearInputText() {
        enteredInputText = "";
    }

    function isInputValid(text) {
        const fits = text.length >= minLength && text.length <= maxCharactersAllowed;
        return fits && (!inputValidator || new RegExp(`^(?:${inputValidator.regularExpression.source})$`).test(text));
    }

    function make() {
        if (!form)
            loader.setSource(ahead.pages[0], { keyboard: root });
    }

    function close() {
        visible = false;
    }

    function enter() {
        form.enter();
    }

    function cancel() {
        visible = false;
        cancelled();
    }

    visible: false
    implicitWidth: parent ? parent.width : 0
    implicitHeight: parent ? parent.height : 0
    onVisibleChanged: {
        if (visible) {
            coveredFocus = Window.activeFocusItem;
            coveredKeys = KCTextKeys.panel?.parent ?? null;
            coveredKeyboard = KCSettings.openKeyboard;
            KCSettings.openKeyboard = root;
            if (form)
                form.begin();
            else
                make();
        } else {
            // Not again when only its page was hidden.
            visible = false;
            form?.end();
            if (KCSettings.openKeyboard !== root)
                return;
            KCSettings.openKeyboard = coveredKeyboard?.visible ? coveredKeyboard : null;
            if (coveredKeys?.visible)
                KCTextKeys.showIn(coveredKeys);
            // It keeps what was selected.
            if (coveredFocus?.visible)
                coveredFocus.forceActiveFocus(Qt.PopupFocusReason);
        }
    }

    KCReadAhead {
        id: ahead

        pages: [Qt.resolvedUrl("KCKeyboardForm.qml")]
        onIsReadChanged: {
            root.make();
            if (!root.isNumber)
                KCTextKeys.prepare();
        }
    }

    KCApplicationLayer {
        id: page

        owner: root

        Loader {
            id: loader

            anchors.fill: parent
            onLoaded: if (root.visible) root.form.begin()
        }

        Item {
            id: entry

            x: KCStyle.largeSpacingSize
            y: KCStyle.getOptimumSize(34, 57)
            height: KCStyle.touchTargetDimensionsMin
        }
    }
}
