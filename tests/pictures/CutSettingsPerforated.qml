import QtQuick
import Settings

CutSettingsPerforated {
    Component.onCompleted: KQCutLocation.value = SettingsSettings.cutAfterSetBothCut
}
