import QtQuick
import KCControls

KCAppTitleAndIcon {
    appTitleText: "Print Adjustments"
    appIconSource: "qrc:/KCControls/images/settings.svg"
}
