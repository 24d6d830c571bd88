pragma Singleton
import QtQml

QtObject {
    // Only the manager of spooled jobs tells its status.
    readonly property bool isWaiting: KCCurrentJob.isSpooled && KQManualPrintManager.printJobStatus === KQManualPrintManager.printStatusPaused()
    readonly property bool printJobPrinting: KCCurrentJob.isSpooled && KQManualPrintManager.printJobStatus === KQManualPrintManager.printStatusPrinting()
    readonly property bool printJobEncoding: KCCurrentJob.isSpooled && KQManualPrintManager.printJobStatus === KQManualPrintManager.printStatusEncoding()
}
