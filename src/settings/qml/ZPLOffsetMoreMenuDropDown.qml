import KCControls
import KCSupport

/// The menu of the page for ZPL offsets.
KCMoreMenuDropDown {
    menuListModel: [visible ? Qt.resolvedUrl("ZPLOffsetMoreMenuUnitsButton.qml") : KCFunctional.undefinedUrl]
    dropDownVisible: KQSettingsAppInterface.zplOffsetDropDownMenuActive
    onDimAreaClicked: {
        KQSettingsAppInterface.zplOffsetDropDownMenuActive = false;
        KQSettingsAppInterface.zplOffsetUnitsSelectionAreaActive = false;
    }
}
