import QtQuick
import KCSupport
import Settings

SettingsWorkspaceArea {
    topAnchor: parent.top
    Component.onCompleted: {
        KQFeatures.present = [KCFeatures.ethernet, KCFeatures.printAdjustments, KCFeatures.manualPrintQueue, KCFeatures.screenSettings, KCFeatures.passwordProtection];
        KQGeneralInterface.adminPasswordEnabled = true;
        KQGeneralInterface.protectSettingPrintAdjustments = true;
    }
    Component.onDestruction: {
        KQFeatures.present = [];
        KQGeneralInterface.adminPasswordEnabled = false;
        KQGeneralInterface.protectSettingPrintAdjustments = false;
    }
}
