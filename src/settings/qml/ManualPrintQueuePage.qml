import KCScreens
import KCSupport
import Settings

/// What becomes of jobs on a printer without a spooler.
MenuListWithSwitch {
    readonly property var preferences: ({
        [SettingsSettings.enablePrintQueue]: "enablePrintQueue",
        [SettingsSettings.removePrintJobWhenClosed]: "removePrintJobFromQueueWhenClosed",
        [SettingsSettings.deletePrintJobWhenClosed]: "deletePrintJobWhenClosed",
        [SettingsSettings.promptDeleteConfirm]: "promptForDeleteConfirmation",
        [SettingsSettings.loadLastJob]: "loadLastJob",
        [SettingsSettings.resumePrintLastLabel]: "resumePrintJobAtLastLabelNumber",
        [SettingsSettings.autoQueueJob]: "autoOpenPrintJobWhenReceived",
        [SettingsSettings.closePrintJob]: "closePrintJobWhenComplete"
    })

    objectName: "manualPrintQueuePage"
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/ManualPrintQueueTitleAndIcon.qml")]
    model: SettingsSettings.printQueueList
    skipList: [
        [SettingsSettings.removePrintJobWhenClosed, !KQPrintingPreferences.enablePrintQueue],
        [SettingsSettings.promptDeleteConfirm, !KQPrintingPreferences.deletePrintJobWhenClosed]
    ]
    onSwitchState: (index, state) => KQPrintingPreferences[preferences[index]] = state === KCSettings.switchOn
}
