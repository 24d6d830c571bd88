import QtQuick

/// Sees to it that a number is what was typed. Of a code scanned into it, the field takes some digits and
/// drops the rest: that is no number that anybody meant.
QtObject {
    id: root

    required property TextInput input
    property bool isCut: false
    readonly property bool isEmpty: input.text === ""

    /// To be called before the field takes the text.
    function notice(typed) {
        const validator = input.validator as RegularExpressionValidator;
        const text = `${input.text.slice(0, input.selectionStart)}${typed}${input.text.slice(input.selectionEnd)}`;
        const isTaken = text.length <= input.maximumLength && new RegExp(`^(?:${validator.regularExpression.source})$`).test(text);
        if (/[^\0-\x1f\x7f]/.test(typed) && !isTaken)
            isCut = true;
    }

    /// False when the field did not take all. It is empty then: in a hurry, people send another Enter.
    function confirm() {
        if (!isCut)
            return true;
        isCut = false;
        input.clear();
        return false;
    }

    // Nothing is left of the code.
    onIsEmptyChanged: if (isEmpty) isCut = false
}
