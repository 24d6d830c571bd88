import QtQuick
import KCScreens
import KCSupport
import Settings

/// What a network needs to know of the printer, a row each. Texts come from the keyboard of the Wi-Fi
/// page, choices from a list of this one.
MenuListSingleLine {
    id: root

    /// By button index: { label, text, store(text) }, for a password also { isPassword, minLength }.
    property var fields: ({})
    /// By button index: { options, chosen, store(option) }, also { hint }.
    property var choices: ({})
    property string title: ""
    /// All is there that a connect needs.
    property bool isComplete: false
    /// The row that is being edited.
    property int buttonIndex: SettingsSettings.noButton

    signal showKeypad(string defaultText, string initialText, bool password, int passwordMinLength)
    signal connectRequested()

    function keypadValue(value) {
        fields[buttonIndex]?.store(value);
    }

    visible: false
    leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/NetworkTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("ConnectButton.qml")]
    wrapNames: false
    noButtonTextColor: KCStyle.menuFirstLineText
    onSelected: index => {
        buttonIndex = index;
        const field = fields[index];
        if (field)
            return showKeypad(field.label, field.text, field.isPassword ?? false, field.minLength ?? 1);
        const choice = choices[index];
        if (choice.options.every(([option]) => option !== choice.chosen))
            choice.store(choice.options[0][0]);
        options.visible = true;
    }

    Binding {
        target: SettingsSettings
        property: "networkCurrentTitle"
        value: options.visible ? root.model.find(row => row[KCSettings.menuItemButtonIndex] === root.buttonIndex)?.[KCSettings.menuItemNameIndex] ?? "" : root.title
        when: root.visible
    }

    SubPages {
        menu: root
        pages: [{ item: options }]
    }

    MenuListWithRadio {
        id: options

        readonly property var choice: root.choices[root.buttonIndex]

        objectName: "options"
        visible: false
        leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/NetworkTitleAndIcon.qml")]
        headerText: choice?.hint ?? ""
        model: choice?.options ?? []
        selectedIndex: choice?.chosen ?? -1
        onSelected: option => choice.store(option)
    }
}
