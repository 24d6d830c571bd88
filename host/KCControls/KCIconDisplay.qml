import KCSupport

/// The picture of an icon type.
KCIcon {
    property int iconType: KCSettings.iconNone

    file: ({
        [KCSettings.iconInfo]: "qrc:/KCControls/images/state_info.svg",
        [KCSettings.iconAlert]: "qrc:/KCControls/images/state_warning.svg",
        [KCSettings.iconCalibError]: "qrc:/KCControls/images/state_error.svg"
    })[iconType] ?? ""
}
