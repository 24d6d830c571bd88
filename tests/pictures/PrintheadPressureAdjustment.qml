import QtQuick
import KCSupport
import Settings

PrintheadPressureAdjustment {
    Component.onCompleted: KQFeatures.present = [KCFeatures.printheadPressureSettings]
    Component.onDestruction: KQFeatures.present = []
}
