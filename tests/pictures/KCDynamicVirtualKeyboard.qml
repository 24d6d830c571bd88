import QtQuick
import KCControls
import KCSupport

Item {
    anchors.fill: parent

    KCDynamicVirtualKeyboard {
        id: keyboard

        labelText: "Set Printer Password"
        isPassword: true
        minLength: 8
        enteredInputText: "secret"
        enterKeyAction: isInputValid(enteredInputText)
        enterOffReason: ""
        Component.onCompleted: {
            KQLanguageSupport.activeVirtualKbLocales = "en_US,de_DE";
            visible = true;
        }

        Text {
            anchors { top: keyboard.entryBottomAnchor; left: keyboard.entryLeftAnchor; topMargin: keyboard.margins }
            text: "\u2022  Between 8 and 12 characters\n\u2022  At least one number"
            color: KCStyle.white
            font { family: KCStyle.screenFont; pixelSize: KCStyle.detailTextPixelSize }
        }
    }
}
