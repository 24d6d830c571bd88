import KCControls
import KCSupport

KCDynamicSwitchButton {
    objectName: "leadingEdgeSensorSwitchButton"
    on: KQHaldenMediaInterface.detectLeadingEdgeEnabled
    onSwitchState: state => KQHaldenMediaInterface.detectLeadingEdgeEnabled = state === KCSettings.switchOn
}
