import KCControls
import Settings

/// How to clean a part. The steps at the cutter send fingers to its blades: the printer holds still meanwhile.
ProcedurePage {
    id: root

    readonly property bool isAtCutter: objectName.includes("Cutter")

    isSafe: !isAtCutter || hold.isStill

    KCPrinterHold {
        id: hold

        page: root.isAtCutter ? root : null
    }
}
