import QtQuick
import KCScreens
import Settings

/// Chooses the layout of a keyboard on the printer's USB port.
MenuListWithRadio {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/OSKeyboardLayoutTitleAndIcon.qml")]
    model: ExternalHardwareSettings.keyboardList
    selectedIndex: ExternalHardwareSettings.getKeyboardLayoutIndex()
    onSelected: option => KQOSKeyboardLayout.currentOSLocalKeyboardLayout = ExternalHardwareSettings.setKeyboardLayout(option)
}
