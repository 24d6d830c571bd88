import QtQuick
import KCSupport

/// What the RFID pages under "Diagnostics" share: the memories of a tag, what can be done to them, and
/// the rows of the menus.
QtObject {
    id: root

    // Pages
    readonly property int invalidMemoryBank: -1
    readonly property int antennaPosition: 0
    readonly property int readAndShow: 1
    readonly property int readPower: 2
    readonly property int writePower: 3
    readonly property int memoryBankEPC: 4
    readonly property int memoryBankTagId: 5
    readonly property int memoryBankUser: 6
    readonly property int memoryAccessPassword: 7
    readonly property int memoryKillPassword: 8
    /// The memory that was opened last.
    property int activatedPageType: invalidMemoryBank

    // Read & Show
    readonly property int readAndShowNumOfLabels: 0
    readonly property int readAndShowDataToRead: 1
    readonly property int readAndShowLastReadData: 2
    readonly property int dataToReadEPC: 0
    readonly property int dataToReadTID: 1
    readonly property int dataToReadUser: 2
    readonly property int dataToReadAccessPwd: 3
    readonly property int dataToReadKillPwd: 4

    /// Written in place of the encoder's last result, it clears it.
    readonly property int rfidErrorCodeCleared: 12345678

    readonly property string antennaPositionString: qsTranslate("RfidDiagnostics", "Antenna Position") + KQLanguageSupport.retranslate
    readonly property string readAndShowString: qsTranslate("RfidDiagnostics", "Read & Show") + KQLanguageSupport.retranslate
    readonly property string readPowerString: qsTranslate("RfidDiagnostics", "Read Power") + KQLanguageSupport.retranslate
    readonly property string writePowerString: qsTranslate("RfidDiagnostics", "Write Power") + KQLanguageSupport.retranslate
    readonly property string memoryBankEPCString: qsTranslate("RfidDiagnostics", "Electronic Product Code (EPC)") + KQLanguageSupport.retranslate
    readonly property string memoryBankTagIdString: qsTranslate("RfidDiagnostics", "Tag Identifier") + KQLanguageSupport.retranslate
    readonly property string memoryBankUserString: qsTranslate("RfidDiagnostics", "User Data") + KQLanguageSupport.retranslate
    readonly property string memoryAccessPasswordString: qsTranslate("RfidDiagnostics", "Access Password") + KQLanguageSupport.retranslate
    readonly property string memoryKillPasswordString: qsTranslate("RfidDiagnostics", "Kill Password") + KQLanguageSupport.retranslate

    // The actions are also told apart by these texts.
    readonly property string actionRead: qsTranslate("RfidDiagnostics", "Read") + KQLanguageSupport.retranslate
    readonly property string actionWrite: qsTranslate("RfidDiagnostics", "Write") + KQLanguageSupport.retranslate
    readonly property string actionLock: qsTranslate("RfidDiagnostics", "Lock") + KQLanguageSupport.retranslate
    readonly property string actionUnlock: qsTranslate("RfidDiagnostics", "Unlock") + KQLanguageSupport.retranslate
    readonly property string actionPermaLock: qsTranslate("RfidDiagnostics", "PermaLock") + KQLanguageSupport.retranslate
    readonly property string actionPermaWrite: qsTranslate("RfidDiagnostics", "PermaUnlock") + KQLanguageSupport.retranslate
    readonly property string actionKillTag: qsTranslate("RfidDiagnostics", "Kill Tag") + KQLanguageSupport.retranslate

    readonly property string passwordString: qsTranslate("RfidDiagnostics", "Password: ") + KQLanguageSupport.retranslate
    readonly property string accessPasswordString: qsTranslate("RfidDiagnostics", "Access Password: ") + KQLanguageSupport.retranslate
    readonly property string dataNotAvailableString: qsTranslate("RfidSettings", "Unknown") + KQLanguageSupport.retranslate

    readonly property string readConfirm: qsTranslate("RfidDiagnostics", "\"%1\" data from the memory: \"%2\"?") + KQLanguageSupport.retranslate
    readonly property string writeConfirm: qsTranslate("RfidDiagnostics", "\"%1\" data: \"%2\" to the memory: \"%3\"?") + KQLanguageSupport.retranslate
    readonly property string lockConfirm: qsTranslate("RfidDiagnostics", "\"%1\" the memory: \"%2\"?") + KQLanguageSupport.retranslate
    readonly property string unlockConfirm: lockConfirm
    readonly property string permaLockConfirm: qsTranslate("RfidDiagnostics", "\"%1\" will be permanently locked.\n\nAre you sure to \"%2\" the memory: \"%1\"?") + KQLanguageSupport.retranslate
    readonly property string permaWriteConfirm: qsTranslate("RfidDiagnostics", "\"%1\" will be permanently writable.\n\nAre you sure to \"%2\" the memory: \"%1\"?") + KQLanguageSupport.retranslate
    readonly property string killTagConfirm: qsTranslate("RfidDiagnostics", "This will permanently disable the tag. Are you sure you want to kill the tag?") + KQLanguageSupport.retranslate

    readonly property string readAndShowNumOfLabelsString: qsTranslate("RfidDiagnostics", "Number of labels") + KQLanguageSupport.retranslate
    readonly property string readAndShowDataToReadString: qsTranslate("RfidDiagnostics", "Data To Read") + KQLanguageSupport.retranslate
    readonly property string readAndShowLastReadDataString: qsTranslate("RfidDiagnostics", "Last Read Data") + KQLanguageSupport.retranslate

    /// "data" is the property of KQRfidInterface. The commands are named "rfid", the action's verb and
    /// "name", such as rfidLockUserMemory.
    readonly property var banks: ({
        [memoryBankEPC]: { data: "rfidEPCData", name: "EPCMemory", text: memoryBankEPCString, height: KCStyle.getOptimumSize(30, 60) },
        [memoryBankTagId]: { data: "rfidTIDData", name: "TagID", text: memoryBankTagIdString, height: KCStyle.getOptimumSize(16, 34) },
        [memoryBankUser]: { data: "rfidUserData", name: "UserMemory", text: memoryBankUserString, height: KCStyle.getOptimumSize(60, 106) },
        [memoryAccessPassword]: { data: "rfidAccessPwdData", name: "AccessPassword", text: memoryAccessPasswordString },
        [memoryKillPassword]: { data: "rfidKillPwdData", name: "KillPassword", text: memoryKillPasswordString }
    })
    readonly property var actions: [
        { text: actionRead, verb: "Read" },
        { text: actionWrite, verb: "Write" },
        { text: actionLock, verb: "Lock" },
        { text: actionUnlock, verb: "Unlock" },
        { text: actionPermaLock, verb: "Permalock" },
        { text: actionPermaWrite, verb: "Permawrite" },
        { text: actionKillTag, verb: "KillTag" }
    ]

    readonly property var actionsMenus: [
        [antennaPosition, antennaPositionString, ""],
        [readPower, readPowerString, ""],
        [writePower, writePowerString, ""],
        [readAndShow, readAndShowString, ""],
        [memoryBankEPC, memoryBankEPCString, ""],
        [memoryBankTagId, memoryBankTagIdString, ""],
        [memoryBankUser, memoryBankUserString, ""],
        [memoryAccessPassword, memoryAccessPasswordString, ""],
        [memoryKillPassword, memoryKillPasswordString, ""]
    ]
    readonly property var readAndShowMenu: !KQFeatures.exists(KCFeatures.rfidEncoderSupport) ? [] : [
        [readAndShowNumOfLabels, readAndShowNumOfLabelsString, KQRfidReadShowInterface.readAndShowNumLabels],
        [readAndShowDataToRead, readAndShowDataToReadString, getReadAndShowDataToRead()],
        [KQRfidReadShowInterface.readAndShowNumOfRecords > 0 ? readAndShowLastReadData : KCSettings.menuNoButtonIndex, readAndShowLastReadDataString, ""]
    ]
    /// By the numbers of the data to read.
    readonly property var dataToReadMenu: !KQFeatures.exists(KCFeatures.rfidEncoderSupport) ? [] : [
        [KCSettings.menuSwitchButtonIndex, memoryBankEPCString, KQRfidReadShowInterface.readAndShowEPC],
        [KCSettings.menuSwitchButtonIndex, memoryBankTagIdString, KQRfidReadShowInterface.readAndShowTagId],
        [KCSettings.menuSwitchButtonIndex, memoryBankUserString, KQRfidReadShowInterface.readAndShowUser],
        [KCSettings.menuSwitchButtonIndex, memoryAccessPasswordString, KQRfidReadShowInterface.readAndShowAccessPwd],
        [KCSettings.menuSwitchButtonIndex, memoryKillPasswordString, KQRfidReadShowInterface.readAndShowKillPwd]
    ]

    function getMemoryBankString(memoryBank) {
        return banks[memoryBank]?.text ?? "";
    }

    function getMemoryDataHeight(memoryBank) {
        return banks[memoryBank]?.height ?? KCStyle.getOptimumSize(16, 40);
    }

    function getConfirmationText(activeAction, memoryBank, memoryData) {
        const name = getMemoryBankString(memoryBank);
        switch (activeAction) {
        case actionRead:
            return readConfirm.arg(activeAction).arg(name);
        case actionWrite:
            return writeConfirm.arg(activeAction).arg(memoryData).arg(name);
        case actionLock:
            return lockConfirm.arg(activeAction).arg(name);
        case actionUnlock:
            return unlockConfirm.arg(activeAction).arg(name);
        case actionPermaLock:
            return permaLockConfirm.arg(name).arg(activeAction);
        case actionPermaWrite:
            return permaWriteConfirm.arg(name).arg(activeAction);
        case actionKillTag:
            return killTagConfirm;
        default:
            return "";
        }
    }

    function getMemoryData(memoryBank) {
        return banks[memoryBank] ? shownData(KQRfidInterface[banks[memoryBank].data]) : "";
    }

    function shownData(data) {
        return data === "Unknown" ? dataNotAvailableString : data;
    }

    function clearMemoryData(memoryBank) {
        if (banks[memoryBank])
            KQRfidInterface[banks[memoryBank].data] = "";
    }

    /// The identifier comes from the maker of the tag.
    function setMemoryData(memoryBank, newValue) {
        if (banks[memoryBank] && memoryBank !== memoryBankTagId)
            KQRfidInterface[banks[memoryBank].data] = newValue;
    }

    function getReadAndShowDataToRead() {
        const names = [
            [KQRfidReadShowInterface.readAndShowEPC, qsTranslate("RfidDiagnostics", "EPC")],
            [KQRfidReadShowInterface.readAndShowTagId, qsTranslate("RfidDiagnostics", "TagID")],
            [KQRfidReadShowInterface.readAndShowUser, qsTranslate("RfidDiagnostics", "User Data")],
            [KQRfidReadShowInterface.readAndShowAccessPwd, qsTranslate("RfidDiagnostics", "Access Password")],
            [KQRfidReadShowInterface.readAndShowKillPwd, qsTranslate("RfidDiagnostics", "Kill Password")]
        ].filter(([isRead]) => isRead).map(([, name]) => name);
        return (names.join(", ") || "---") + KQLanguageSupport.retranslate;
    }

    function getErrorMessage(index) {
        return index === rfidErrorCodeCleared ? "" : KQRfidInterface.getRfidErrorMessage(index) + KQLanguageSupport.retranslate;
    }
}
