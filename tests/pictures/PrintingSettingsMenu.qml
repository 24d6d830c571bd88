import QtQuick
import KCSupport
import Settings

PrintingSettingsMenu {
    Component.onCompleted: {
        KQPrintSpeed.currentSpeed = 6000;
        KQPrintSpeed.defaultSpeed = 4000;
        KQCutLocation.value = SettingsSettings.endOfJob;
        KQFeatures.present = [KCFeatures.printSpeed, KCFeatures.bookmarkUserSettings, KCFeatures.printheadPressureSettings, KCFeatures.printOnDemand, KCFeatures.importAndPrintTWKFiles, KCFeatures.cutLocation];
    }
    Component.onDestruction: KQFeatures.present = []
}
