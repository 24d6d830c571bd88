import QtQuick
import KCScreens

/// Lets a computer see the printer as a USB drive.
MenuListView {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/UsbTitleAndIcon.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/UsbMenuSwitchButton.qml")]
}
