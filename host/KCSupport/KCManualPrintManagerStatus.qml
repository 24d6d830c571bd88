pragma Singleton
import QtQml

QtObject {
    // Only the manager of spooled jobs tells its status.
    readonly property bool hasStatus: typeof KQManualPrintManager.printStatusPaused === "function"
    readonly property bool isWaiting: hasStatus && KQManualPrintManager.printJobStatus === KQManualPrintManager.printStatusPaused()
    readonly property bool printJobPrinting: hasStatus && KQManualPrintManager.printJobStatus === KQManualPrintManager.printStatusPrinting()
    readonly property bool printJobEncoding: hasStatus && KQManualPrintManager.printJobStatus === KQManualPrintManager.printStatusEncoding()
}
