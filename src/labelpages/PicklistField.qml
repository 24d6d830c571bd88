pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport

/// Lets the user pick one of a prompt's answers. The first row of its list takes the answer back.
KCTouchTarget {
    id: root

    required property var field
    property string shownText: field.fieldHint
    property bool isAnswered: false
    /// What a keyboard or a scanner has typed, until it is taken for an answer or refused.
    property string typed: ""
    /// How wide the open list is.
    property int maxModelWidth: 0
    /// The last pick took the answer back.
    property bool isClearCommand: false
    property int currentHighlightIndex: 0
    property bool isOpen: false

    function setFocus(isFocus) {
        if (isFocus) {
            forceActiveFocus();
            theFieldsControl.setCurrentFocusIndex(field.indexNo);
        } else {
            focus = false;
        }
    }

    function resetPicklistTextColor() {
        isAnswered = false;
    }

    function openCombo() {
        theFieldsControl.updateFieldFocus(field.indexNo);
        if (theFieldsControl.showingErrorPopup)
            return;
        if (keypad.visible)
            hideKeypad();
        highlight(0);
        isOpen = true;
        list.positionViewAtBeginning();
    }

    function closeCombo() {
        setHovered(false, currentHighlightIndex);
        currentHighlightIndex = 0;
        isOpen = false;
    }

    function openOrCloseComboBox() {
        if (isOpen)
            closeCombo();
        else
            openCombo();
    }

    function setHovered(isHover, index) {
        if (isHover)
            list.hoveredIndex = index;
        else if (list.hoveredIndex === index)
            list.hoveredIndex = -1;
    }

    function alignPopupIndexToCurrentSelection(targetIndex) {
        list.currentIndex = targetIndex;
    }

    function highlight(index) {
        currentHighlightIndex = Math.max(0, Math.min(index, entries.count - 1));
        setHovered(true, currentHighlightIndex);
        alignPopupIndexToCurrentSelection(currentHighlightIndex);
    }

    /// The row that Enter takes, or -1.
    function enteredRow() {
        if (typed === "")
            return isOpen ? currentHighlightIndex : -1;
        for (let row = 1; row < entries.count; ++row)
            if (entries.get(row).name === typed)
                return row;
        return -1;
    }

    function isRefused() {
        const row = enteredRow();
        return row < 0 ? typed !== "" : entries.get(row).isInvalid;
    }

    function confirmSelection() {
        const row = enteredRow();
        if (row < 0)
            tellAnswer();
        else
            pick(row);
    }

    /// Without Enter. False for what is no answer: the user is told.
    function storeTyped() {
        if (typed === "")
            return true;
        if (isRefused()) {
            refuse(enteredRow());
            return false;
        }
        const answer = typed;
        typed = "";
        return field.setTemplateFieldText(answer, false, true, true);
    }

    function pick(index) {
        typed = "";
        isClearCommand = entries.get(index).isClearCommand;
        shownText = entries.get(index).name;
        itemPicked();
    }

    function itemPicked() {
        closeCombo();
        setFocus(true);
        isAnswered = !isClearCommand;
        tellAnswer();
    }

    /// Also without a new answer: only the page knows what comes behind the last field.
    function tellAnswer() {
        setTemplateTextAndRefocus(field.indexNo, isAnswered ? shownText : "", false);
        if (!isAnswered)
            shownText = field.fieldHint;
    }

    /// What was typed may not be in the list: it has no row.
    function refuse(row) {
        typed = "";
        closeCombo();
        if (row < 0)
            theFieldsControl.tell(qsTr("Not in the list"), qsTr("Choose an answer from the list."));
        else
            field.showInvalidDataPopup();
    }

    function fill() {
        const prompt = field.itemNo;
        entries.append({ name: field.fieldHint, isClearCommand: true, isInvalid: false });
        let widest = width;
        for (let item = 0; item < KQDesignInstance.getNumberOfPicklistItems(prompt); ++item) {
            const name = KQDesignInstance.getPicklistItem(prompt, item);
            entries.append({ name, isClearCommand: false, isInvalid: !KQDesignInstance.isValidBarcode(prompt, name) });
            metrics.text = name;
            widest = Math.max(widest, metrics.width + KCStyle.standardCommonFontSize);
        }
        maxModelWidth = Math.min(widest, templateMain.width - KCStyle.templateTextMetricsFullScreenBuffer);
    }

    function handleKey(event) {
        event.accepted = true;
        if (theFieldsControl.isBlocked(event))
            return;
        if (isText(event)) {
            typed += event.text;
            return;
        }
        switch (event.key) {
        case Qt.Key_Down:
        case Qt.Key_Up:
            if (isOpen) {
                typed = "";
                highlight(currentHighlightIndex + (event.key === Qt.Key_Down ? 1 : -1));
            } else {
                openCombo();
            }
            break;
        case Qt.Key_Right:
        case Qt.Key_Left:
        case Qt.Key_Space:
            openOrCloseComboBox();
            break;
        case Qt.Key_Backspace:
            typed = typed.slice(0, -1);
            break;
        case Qt.Key_Enter:
        case Qt.Key_Return:
        case Qt.Key_Tab:
            if (!isRefused())
                confirmSelection();
            break;
        case Qt.Key_Backtab:
            closeCombo();
            if (storeTyped())
                theFieldsControl.focusOnPreviousField(field.indexNo);
            break;
        default:
            event.accepted = false;
        }
    }

    /// A space is one only within a text. Else it opens the list.
    function isText(event) {
        return /[^\0-\x1f\x7f]/.test(event.text) && (typed !== "" || event.key !== Qt.Key_Space);
    }

    activeFocusOnTab: true
    onClicked: if (!theFieldsControl.showingErrorPopup) openCombo()
    // Not the active focus: a message takes that for a moment, maybe in the middle of a scan.
    onFocusChanged: if (!focus) closeCombo()
    Keys.onPressed: event => handleKey(event)
    // At the release: a held key would else answer the popup.
    Keys.onReleased: event => {
        if (isRefused() && [Qt.Key_Enter, Qt.Key_Return, Qt.Key_Tab].includes(event.key))
            refuse(enteredRow());
    }
    Component.onCompleted: fill()

    background: Rectangle {
        radius: KCStyle.popupItemRadius
        color: KCStyle.white
        border { width: root.activeFocus ? 2 : 1; color: root.activeFocus ? KCStyle.blue : KCStyle.shadowedGray }
    }

    contentItem: KCNameText {
        leftPadding: KCStyle.templateMediumMargin
        rightPadding: arrow.width + 2 * KCStyle.templateMediumMargin
        height: root.availableHeight
        name: root.typed || root.shownText
        color: root.isAnswered || root.typed !== "" ? KCStyle.mainTextBlack : KCStyle.shadowedGray
    }

    KCIcon {
        id: arrow

        anchors {
            right: parent.right
            rightMargin: KCStyle.templateMediumMargin
            verticalCenter: parent.verticalCenter
            // It stands at the edge of its picture.
            verticalCenterOffset: -size / 4
        }
        size: KCStyle.smallIconSize
        file: "qrc:/KCControls/images/arrow_right.svg"
        color: KCStyle.shadowedGray
        rotation: 90
    }

    ListModel {
        id: entries
    }

    TextMetrics {
        id: metrics
        font { family: KCStyle.screenFont; pixelSize: KCStyle.smallCommonFontSize }
    }

    Item {
        id: whileOpen
        // Not closed while the field is off: each message does that for a moment.
        visible: root.isOpen && root.enabled
    }

    KCApplicationLayer {
        id: layer

        owner: whileOpen
        onClicked: root.closeCombo()

        Rectangle {
            readonly property point corner: root.isOpen ? root.mapToItem(layer, 0, root.height) : Qt.point(0, 0)

            x: Math.max(0, Math.min(corner.x, layer.width - width))
            y: Math.max(0, Math.min(corner.y, layer.height - height))
            width: root.maxModelWidth
            height: Math.min(list.contentHeight + 2 * border.width, layer.height)
            color: KCStyle.lighterGray
            border { width: 1; color: KCStyle.shadowedGray }

            KCListView {
                id: list

                property int hoveredIndex: -1

                anchors { fill: parent; margins: 1 }
                model: entries
                delegate: KCTouchTarget {
                    id: row

                    required property int index
                    required property string name
                    required property bool isClearCommand
                    required property bool isInvalid
                    readonly property bool isValid: !isInvalid
                    readonly property bool isHovered: index === list.hoveredIndex

                    width: list.width
                    height: KCStyle.touchTargetDimensionsMin
                    hoverEnabled: true
                    onHoveredChanged: {
                        if (hovered)
                            root.highlight(index);
                        else
                            root.setHovered(false, index);
                    }
                    onClicked: {
                        if (isValid)
                            root.pick(index);
                        else
                            root.refuse(index);
                    }

                    background: Rectangle {
                        color: !row.isHovered && !row.drawnPressed ? KCStyle.lighterGray
                             : row.isValid ? KCStyle.listViewHighlight : KCStyle.invalidBarcodeLowOpacity
                    }

                    contentItem: KCNameText {
                        leftPadding: KCStyle.templateMediumMargin
                        rightPadding: bar.width + bar.rightPadding
                        height: row.availableHeight
                        name: row.name
                        color: row.isClearCommand ? KCStyle.shadowedGray : row.isValid ? KCStyle.black : KCStyle.invalidBarcode
                    }
                }
            }

            KCScrollBar {
                id: bar
                flickableArea: list
            }
        }
    }
}
