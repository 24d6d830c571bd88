import QtQuick
import KCScreens
import KCSupport
import Settings

/// Edits print energy, wrap count or peel count, and stores it when it is left.
SettingsSlider {
    id: root

    readonly property var adjustments: ({
        [SettingsSettings.printEnergy]: {
            value: KQGeneralInterface.userDensityAdjustment,
            defaultValue: SettingsSettings.printEnergyDefaultPercent,
            minimum: SettingsSettings.printEnergyMinimumPercent,
            maximum: SettingsSettings.printEnergyMaximumPercent,
            step: SettingsSettings.printEnergyStepSize,
            icon: SettingsSettings.printEnergyTitleIcon,
            store: value => KQGeneralInterface.userDensityAdjustment = energySteps(value) * SettingsSettings.printEnergyStepSize
        },
        [SettingsSettings.wrapCount]: {
            value: KQWireInfoInterface.numberOfRevolutionsForWrap,
            defaultValue: SettingsSettings.wrapCountDefault,
            minimum: SettingsSettings.wrapCountMinimum,
            maximum: SettingsSettings.wrapCountMaximum,
            step: SettingsSettings.wrapCountStepSize,
            icon: SettingsSettings.titleIcon,
            store: value => KQWireInfoInterface.numberOfRevolutionsForWrap = value
        },
        [SettingsSettings.prepeelCount]: {
            value: KQWireInfoInterface.prepeelCount,
            defaultValue: SettingsSettings.prepeelCountDefault,
            minimum: SettingsSettings.prepeelCountMinimum,
            maximum: SettingsSettings.prepeelCountMaximum,
            step: SettingsSettings.prepeelCountStepSize,
            icon: SettingsSettings.prepeelCountTitleIcon,
            store: value => KQWireInfoInterface.prepeelCount = value
        }
    })
    /// The row that is edited now.
    property int btnIndex: SettingsSettings.noButton
    readonly property var adjustment: adjustments[SettingsSettings.sliderCurrentTitleBtnIndex]
    readonly property bool editsEnergy: SettingsSettings.sliderCurrentTitleBtnIndex === SettingsSettings.printEnergy

    function edit(index) {
        btnIndex = index;
        SettingsSettings.sliderCurrentTitleBtnIndex = index;
        SettingsSettings.sliderCurrentTitleIcon = adjustment.icon;
        resetToInitialValue();
    }

    // The nearest whole step, halves away from zero.
    function energySteps(value) {
        return Math.sign(value) * Math.round(Math.abs(value) / SettingsSettings.printEnergyStepSize);
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/SettingsSliderTitleAndIcon.qml")]
    type: KCSettings.sliderNumeric
    initialValue: adjustment.value
    defaultValue: adjustment.defaultValue
    minimumValue: adjustment.minimum
    maximumValue: adjustment.maximum
    stepSize: adjustment.step
    decreaseText: editsEnergy ? qsTranslate("PrintingSettingsMenu", "Lighter") + KQLanguageSupport.retranslate : ""
    increaseText: editsEnergy ? qsTranslate("PrintingSettingsMenu", "Darker") + KQLanguageSupport.retranslate : ""
    displayUnit: SettingsSettings.sliderCurrentTitleBtnIndex === SettingsSettings.prepeelCount
    unit: displayUnit ? SettingsSettings.prepeelCountUnit : ""
    spaceBeforeUnit: !displayUnit
    overrideTooltip: editsEnergy
    customTooltipText: (currentValue > 0 ? "+" : "") + energySteps(currentValue)
    onPageHidden: {
        adjustment.store(currentValue);
        btnIndex = SettingsSettings.noButton;
    }
}
