import KCScreens
import KCSupport
import Settings

/// Chooses the memories that "Read & Show" reads.
MenuListSingleLine {
    readonly property var flags: ({
        [DiagnosticsSettings.dataToReadEPC]: "readAndShowEPC",
        [DiagnosticsSettings.dataToReadTID]: "readAndShowTagId",
        [DiagnosticsSettings.dataToReadUser]: "readAndShowUser",
        [DiagnosticsSettings.dataToReadAccessPwd]: "readAndShowAccessPwd",
        [DiagnosticsSettings.dataToReadKillPwd]: "readAndShowKillPwd"
    })

    headerText: DiagnosticsSettings.readAndShowDataToReadString
    model: DiagnosticsSettings.dataToReadMenu
    onSwitchState: (position, state) => KQRfidReadShowInterface[flags[position]] = state === KCSettings.switchOn
}
