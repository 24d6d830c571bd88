import KCControls
import Settings

/// How to clean a part. The printer holds still meanwhile.
ProcedurePage {
    id: root

    isSafe: hold.isStill

    KCPrinterHold {
        id: hold

        page: root
    }
}
