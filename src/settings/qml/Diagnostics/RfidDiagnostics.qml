import QtQuick

/// What the RFID pages under "Diagnostics" share: banks, actions and their texts.
QtObject {
}
