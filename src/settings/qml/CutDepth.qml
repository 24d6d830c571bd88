import QtQuick
import KCScreens
import KCSupport
import Settings

/// Sets how deep the perforation cuts.
SettingsSlider {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/CutDepthTitleAndIcon.qml")]
    type: KCSettings.sliderNumeric
    minimumValue: SettingsSettings.cutDepthMinimum
    maximumValue: SettingsSettings.cutDepthMaximum
    stepSize: SettingsSettings.cutDepthStepSize
    initialValue: SettingsSettings.addUIOffsetForCutDepth(KQPerfCutDepth.cutDepth)
    defaultValue: {
        KQPerfCutDepth.cutDepth; // told when the printer is there
        return SettingsSettings.addUIOffsetForCutDepth(KQPerfCutDepth.getCutDepthDefault());
    }
    decreaseText: qsTranslate("Settings", "Shallower") + KQLanguageSupport.retranslate
    increaseText: qsTranslate("Settings", "Deeper") + KQLanguageSupport.retranslate
    onDefaultsReset: KQPerfCutDepth.setCutDepthDefault()
    onPageHidden: KQPerfCutDepth.cutDepth = SettingsSettings.removeUIOffsetForCutDepth(currentValue)
}
