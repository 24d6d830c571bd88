import QtQml

QtObject {
    /// The popup that waits for its answer.
    property QtObject popup: null

    function addMessageToQueue(message) { popup = message; }
    function warningIcon() { return "WarningIcon"; }
    function oKButton() { return "OK"; }
    function yesButton() { return "Yes"; }
    function confirmButton() { return "Confirm"; }
    function restartButton() { return "Restart"; }
    function deleteButton() { return "Delete"; }
    function oKCancelButtons() { return "OKCancel"; }
    function confirmCancelButtons() { return "ConfirmCancel"; }
}
