pragma ComponentBehavior: Bound
import QtQuick
import QtQuick.Templates as T
import KCControls
import KCSupport

/// Takes the text of a prompt, or the number of copies.
T.TextField {
    id: root

    required property var field
    property alias shownText: root.text
    readonly property alias typedNumber: copies
    property bool isValidBarcode: true
    /// What the next code leaves standing before it, if not all: nothing of a text that stood here when the field got
    /// the focus, or when a finger chose it again, and nothing of a code that a finger has begun to take back.
    property var keptText: undefined

    /// With the cursor before the old text, the keys offer the new one a capital too. Its end stays in sight, for a
    /// finger that corrects it comes there again.
    function selectAll() {
        select(length, 0);
        ensureVisible(length);
    }

    function setFocus(isFocus) {
        if (isFocus) {
            if (!activeFocus)
                selectAll();
            forceActiveFocus();
        } else {
            deselect();
            focus = false;
        }
    }

    /// Takes a text that was typed elsewhere.
    function type(typed) {
        remove(selectionStart, selectionEnd);
        notice(typed);
        insert(cursorPosition, typed);
    }

    function notice(typed) {
        if (field.isCopiesField)
            copies.notice(typed);
    }

    /// For Enter, and for a finger that goes on to another field without it. True when the text came from a scanner.
    function endScan() {
        // Quick fingers type a letter and its Enter almost as fast.
        const isCode = scan.isWhole || scan.wasQuick && scan.passed() < 30;
        const isScanned = scan.end();
        // A finger may have begun to correct the old text. A code only goes on with a new one.
        if (isCode && keptText !== undefined && !field.isCopiesField)
            text = keptText + scan.text;
        return isScanned;
    }

    function confirm() {
        if (theFieldsControl.showingErrorPopup) {
            scan.forget();
            return;
        }
        const isScanned = endScan();
        const isComplete = copies.confirm();
        // What quick fingers type on a USB keyboard, or any while the screen stands still, looks scanned as
        // well. Most numbers of copies are a digit or two, and no code is taken for them.
        if (isScanned && field.isCopiesField && (!isComplete || scan.text.length > 2)) {
            text = scan.typedBefore;
            theFieldsControl.beginNextLabel(scan.text);
        } else if (isComplete) {
            setTemplateTextAndRefocus(field.indexNo, text, false);
        }
    }

    leftPadding: KCStyle.templateMediumMargin
    rightPadding: KCStyle.templateMediumMargin
    verticalAlignment: TextInput.AlignVCenter
    clip: true
    color: KCStyle.mainTextBlack
    // A message takes the focus for a moment.
    persistentSelection: true
    selectionColor: KCStyle.blue
    selectedTextColor: KCStyle.white
    font { family: KCStyle.screenFont; pixelSize: KCStyle.smallCommonFontSize }
    placeholderText: field.fieldHint
    inputMethodHints: field.isCopiesField ? Qt.ImhDigitsOnly : Qt.ImhNone
    // At most 9999 copies
    maximumLength: field.isCopiesField ? 4 : 32767
    validator: RegularExpressionValidator {
        regularExpression: root.field.isCopiesField ? /[\t\r]?|[1-9]+[\d]*/ : /.*/
    }

    background: Rectangle {
        radius: KCStyle.popupItemRadius
        color: root.field.isSupported ? KCStyle.white : KCStyle.disabledLightGray
        border {
            width: !root.isValidBarcode || root.activeFocus ? 2 : 1
            color: !root.isValidBarcode ? KCStyle.invalidBarcode : root.activeFocus ? KCStyle.blue : KCStyle.shadowedGray
        }
    }

    cursorDelegate: Rectangle {
        width: 2
        visible: root.activeFocus
        color: KCStyle.blue
    }

    // What is typed or scanned next takes the place of the old text, but not in the middle of it. Where the field was
    // only covered, the user types on.
    onActiveFocusChanged: {
        if (!activeFocus || KQMessagePresenter.activeMessage)
            return;
        if (focusReason !== Qt.PopupFocusReason)
            selectAll();
        keptText = "";
        scan.forget();
        finger.tapTime = Infinity;
    }
    onCursorPositionChanged: KCTextKeys.showAroundCursor(this)
    onTextChanged: {
        isValidBarcode = text === "" || KQDesignInstance.isValidBarcode(field.itemNo, text);
        if (field.isCopiesField)
            theFieldsControl.setNumberOfCopies(text === "" ? KQPrintProcessorInstance.getNumTWXCopies() : Number(text));
    }
    onAccepted: {
        if (theFieldsControl.showingErrorPopup)
            field.closeInvalidBarcodePopup();
        else
            confirm();
    }
    Keys.onPressed: event => {
        const isEnter = event.key === Qt.Key_Enter || event.key === Qt.Key_Return;
        event.accepted = field.isBlocked(event) && !isEnter;
        // Once the old text goes or a code is taken back whole, all that shows counts.
        if (text === keptText || event.text !== "" && text === selectedText)
            keptText = undefined;
        else if (event.key === Qt.Key_Backspace && scan.isWhole)
            keptText = keptText ?? text.slice(0, text.lastIndexOf(scan.text));
        // Two equal digits of a fast scanner look held as well, but come at once.
        if (KCTextKeys.panel?.isTyping || event.isAutoRepeat && scan.passed() > 250) {
            // What a finger types or holds shows, and is no part of the code that comes right behind it.
            if (!isEnter) {
                scan.forget();
                // Nothing is left of a code that was scanned before.
                if (selectedText === text)
                    copies.isCut = false;
            }
            // But a number that is too long is none of copies: the user has forgotten them, and types the next text.
            if (length === maximumLength)
                notice(event.text);
        } else {
            scan.notice(event.text);
            notice(event.text);
        }
    }
    Keys.onTabPressed: confirm()
    Keys.onBacktabPressed: {
        if (!keypad.visible && !theFieldsControl.showingErrorPopup && field.storeTypedText())
            theFieldsControl.focusOnPreviousField(field.indexNo);
    }

    KCTypedNumber {
        id: copies
        input: root
    }

    /// Who scans one label after the other does not look up for the copies: a code that comes there is no
    /// number of them, but the first text of the next label.
    QtObject {
        id: scan

        property string text: ""
        property string typedBefore: ""
        property real startTime: 0
        property real time: 0
        /// All of it came faster than from any finger, and not only its end.
        property bool wasQuick: false
        /// A code, whoever touches Enter behind it.
        readonly property bool isWhole: wasQuick && text.length > 2
        /// The last character came faster than from any finger.
        property bool isRunning: false

        function passed() {
            return Date.now() - time;
        }

        /// What was typed is over: no scan goes on with it.
        function forget() {
            isRunning = false;
            wasQuick = false;
            time = 0;
        }

        /// To be called before the field takes the text.
        function notice(typed) {
            // Scanner and screen may stand still in the middle of a code.
            const goesOn = isRunning || passed() <= 250;
            isRunning = typed >= " " && passed() < 30;
            // Nobody means a code that is taken back.
            if (typed === "\b")
                forget();
            if (typed < " ") // Enter and its like
                return;
            if (!goesOn) {
                text = "";
                // Digits of a code that ended without Enter are no number of copies.
                typedBefore = copies.isCut ? "" : root.text;
                startTime = Date.now();
            }
            text += typed;
            time = Date.now();
            wasQuick = time - startTime < 30 * text.length;
            // Its Enter may get lost, or come from a finger.
            if (isWhole && root.field.isCopiesField)
                copies.isCut = true;
        }

        /// False for what was typed: no finger is at Enter as fast as a scanner. But some scanners send none, and the
        /// user touches it behind each code.
        function end() {
            const isScanned = passed() < 60 || isWhole;
            forget();
            return isScanned;
        }
    }

    // The field by itself moves its cursor as soon as a finger comes down, also one that scrolls.
    MouseArea {
        id: finger

        /// Of the last tap since the field got the focus
        property real tapTime: Infinity

        anchors.fill: parent
        onClicked: mouse => {
            // The first tap means the field, and quick ones behind it too, also where it has the focus already:
            // what comes next would land in the middle of its old text.
            if (!root.activeFocus)
                theFieldsControl.updateFieldFocus(root.field.indexNo);
            else if (root.field.isCopiesField)
                root.selectAll(); // a finger is wider than the number
            else {
                // Else the next code would go on with one that came without Enter.
                root.endScan();
                if (root.selectedText === "" || Date.now() - tapTime > 500)
                    root.cursorPosition = root.positionAt(mouse.x, mouse.y);
            }
            if (!theFieldsControl.showingErrorPopup)
                root.field.openKeypad();
            root.keptText = "";
            tapTime = Date.now();
        }
    }

    KCNameText {
        anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter; leftMargin: root.leftPadding; rightMargin: root.rightPadding }
        visible: root.text === "" && root.preeditText === ""
        name: root.placeholderText
        color: KCStyle.shadowedGray
    }
}
