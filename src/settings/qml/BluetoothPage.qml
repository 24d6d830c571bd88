import QtQuick
import KCScreens

/// Switches the printer's Bluetooth on and off.
MenuListView {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/BluetoothTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/BluetoothMenuSwitchButton.qml")]
}
