import QtQml
import KCControls

/// An application that shows another one as soon as it is opened.
KCDynamicAppMain {
    Component.onCompleted: KQGeneralInterface.jumpToMaintenance = true
}
