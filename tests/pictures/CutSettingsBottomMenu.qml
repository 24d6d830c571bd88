import QtQuick
import Settings

CutSettingsPerforated {
    id: page

    Component.onCompleted: {
        KQCutLocation.value = SettingsSettings.cutAfterSetBothCut;
        Array.from(page.data).find(item => item instanceof CutSettingsBottomMenu).visible = true;
    }
}
