import QtQml
import Settings

/// An offset in whole steps of 0.01 inch: repeated sums of 0.01 would drift.
QtObject {
    property int steps: 0
    property int minimumSteps: 0
    property int maximumSteps: 0
    /// What the printer's value has beside the whole steps.
    property real restMils: 0
    readonly property int milsPerStep: 10
    readonly property real mils: steps * milsPerStep + restMils
    readonly property real inches: mils / SettingsSettings.milsPerInch
    readonly property bool canPlus: steps < maximumSteps
    readonly property bool canMinus: steps > minimumSteps

    /// Keeps the rest, or rounds to the nearest step, halves upward.
    function load(mils, keepRest) {
        steps = Math.round(mils / milsPerStep);
        restMils = keepRest ? SettingsSettings.roundToPrecision(mils - steps * milsPerStep) : 0;
    }

    function plus() {
        if (canPlus)
            ++steps;
    }

    function minus() {
        if (canMinus)
            --steps;
    }

    function reset() {
        steps = 0;
        restMils = 0;
    }
}
