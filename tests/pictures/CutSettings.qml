import QtQuick
import KCSupport
import Settings

CutSettings {
    Component.onCompleted: {
        KQFeatures.present = [KCFeatures.cutAfterSet];
        KQCutLocation.value = SettingsSettings.cutAfterSet;
    }
    Component.onDestruction: KQFeatures.present = []
}
