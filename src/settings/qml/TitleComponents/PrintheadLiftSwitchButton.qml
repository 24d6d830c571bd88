import KCControls
import KCSupport

KCDynamicSwitchButton {
    objectName: "printheadLiftSwitchButton"
    on: !KQPrintHeadInfoInterface.disablePrintheadLift
    onSwitchState: state => KQPrintHeadInfoInterface.disablePrintheadLift = state !== KCSettings.switchOn
}
