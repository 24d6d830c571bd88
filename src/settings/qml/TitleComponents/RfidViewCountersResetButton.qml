import KCControls
import Settings

KCToolbarButton {
    objectName: "resetCounts"
    imageSource: "qrc:/KCControls/images/settings_backup_restore-24px.svg"
    visible: RfidEncoderSettings.countersActiveViewValue === RfidEncoderSettings.sessionViewValue
    onClicked: RfidEncoderSettings.resetSessionCounts()
}
