pragma Singleton
import QtQml

QtObject {
    // KQDisplayPreferences.measurementUnit
    readonly property int inches: 0
    readonly property int milliMeters: 1

    // KQPrintingPreferences.printMode
    readonly property int printModeAuto: 0
    readonly property int printModeManual: 1

    readonly property int ipDHCP: 0
    readonly property int ipStatic: 1

    readonly property int drawModeDesign: 0
    readonly property int drawModePreview: 1

    // Why a job cannot be printed
    readonly property int jobFontsMissing: 1
    readonly property int jobNotStored: 3
    readonly property int jobTooLarge: 10
}
