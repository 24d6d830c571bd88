import QtQml

/// Runs from a command until the printer tells that it has obeyed. It fires when the printer has refused or
/// stays silent: then nothing happened.
Timer {
    objectName: "answerLimit"
    interval: 3000
}
