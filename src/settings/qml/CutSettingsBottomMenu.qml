import QtQuick
import KCControls
import KCSupport
import Settings

/// Chooses between full cut and perforation, and after how many label rows each falls.
KCBackgroundDim {
    id: root

    property var model: []
    property string headerText: ""
    property int selectedIndex: 0
    property bool wrapItemTitleText: false

    signal optionSelected(int value)

    visible: false
    onClicked: visible = false

    Rectangle {
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        height: list.y + list.height
        color: KCStyle.white

        KCTouchShield {}

        KCText {
            id: header

            anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: done.left; rightMargin: KCStyle.normalSpacingSize }
            height: KCStyle.titleBarHeight
            verticalAlignment: Text.AlignVCenter
            text: root.headerText
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: KCStyle.detailTextPixelSize
            elide: Text.ElideRight
            color: KCStyle.secondaryDarkBlue
            font.bold: true
        }

        KCToolbarButton {
            id: done

            objectName: "done"
            anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: header.verticalCenter }
            imageSource: "qrc:/KCControls/images/tick.svg"
            onClicked: root.visible = false
        }

        KCMenuItemDivider {
            anchors.top: header.bottom
            color: KCStyle.appTitleDividerGrey
        }

        OptionList {
            id: list

            anchors { top: header.bottom; topMargin: 1; left: parent.left; right: parent.right }
            height: contentHeight
            options: root.model
            selected: root.selectedIndex
            wrapText: root.wrapItemTitleText
            onChosen: identifier => root.optionSelected(identifier)
            onValueTapped: identifier => keypad.edit(identifier)
        }
    }

    CutRowsKeypad {
        id: keypad

        property int cutType: 0

        function edit(type) {
            cutType = type;
            setInputText(type === 0 ? KQCutLocation.cutAfterSetValueShear : KQCutLocation.cutAfterSetValuePerforated);
            visible = true;
        }

        objectName: "perforationKeypad"
        labelText: qsTranslate("Settings", "Enter Cut After Set interval (1 - 999)") + KQLanguageSupport.retranslate
        onSearch: value => {
            if (cutType === 0)
                KQCutLocation.cutAfterSetValueShear = Number(value);
            else
                KQCutLocation.cutAfterSetValuePerforated = Number(value);
        }
    }
}
