import QtQuick

/// A page to enter an IPv4 address.
KCDynamicVirtualKeyboard {
    id: root

    property string ipAddressInitial: ""

    signal entered(string address)

    inputMethodHints: Qt.ImhDigitsOnly
    numberSigns: ["."]
    replacesText: false
    maxCharactersAllowed: 15
    inputValidator: RegularExpressionValidator {
        regularExpression: /((25[0-5]|2[0-4]\d|1\d\d|[1-9]?\d)(\.(?!$)|$)){4}/
    }
    enterOffReason: qsTr("Four numbers from 0 to 255") + KQLanguageSupport.retranslate
    onVisibleChanged: if (visible) setInputText(ipAddressInitial)
    onSearch: value => entered(value)
}
