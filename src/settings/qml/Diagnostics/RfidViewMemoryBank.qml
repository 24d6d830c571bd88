import QtQuick
import KCControls
import RegexValidator
import Settings

/// Reads and changes one memory of the tag.
KCPage {
    id: root

    readonly property var maximumDigits: ({
        [DiagnosticsSettings.memoryBankEPC]: 100,
        [DiagnosticsSettings.memoryBankUser]: 300,
        [DiagnosticsSettings.memoryAccessPassword]: 8,
        [DiagnosticsSettings.memoryKillPassword]: 8
    })

    // Not by pageHidden(): that does not come when the page lay under a password that nobody gave.
    PageLife {
        page: root
        onIsShownChanged: KQRfidInterface.rfidEncodingInDiagnosticsMode = isShown
    }

    RfidMemoryBank {
        anchors.fill: parent
        memoryBank: DiagnosticsSettings.activatedPageType
        onEditAsked: bank => {
            keypad.bank = bank;
            keypad.setInputText(DiagnosticsSettings.getMemoryData(bank));
            keypad.visible = true;
        }
    }

    KCDynamicVirtualKeyboard {
        id: keypad

        /// The memory that is edited.
        property int bank: DiagnosticsSettings.invalidMemoryBank
        /// The memories hold whole bytes, a password may leave out its first digits.
        readonly property bool evenLength: bank !== DiagnosticsSettings.memoryAccessPassword && bank !== DiagnosticsSettings.memoryKillPassword
        readonly property bool lacksDigit: evenLength && isInputValid(inputText) && inputText.length % 2 !== 0

        objectName: "keypad"
        labelText: (evenLength ? qsTranslate("RfidDiagnostics", "Enter even-length hex input (0-9, a-f, A-F)") : qsTranslate("RfidDiagnostics", "Enter hex input (0-9, a-f, A-F)")) + KQLanguageSupport.retranslate
        maxCharactersAllowed: root.maximumDigits[bank] ?? 0
        inputValidator: RegexValidator {
            regex: "^[0-9a-fA-F]+$"
        }
        currentTextValid: isInputValid(inputText) && !lacksDigit
        enterOffReason: (lacksDigit ? qsTranslate("RfidDiagnostics", "Odd number of digits") : inputText === "" ? qsTranslate("RfidDiagnostics", "Nothing entered") : qsTranslate("RfidDiagnostics", "Only 0-9, a-f, A-F"))
                        + KQLanguageSupport.retranslate
        onSearch: value => DiagnosticsSettings.setMemoryData(bank, value)
    }
}
