pragma Singleton
import QtQuick
import KCSupport

/// What the pages under "Diagnostics" share.
RfidDiagnostics {
    readonly property int tabAreaClearanceMarginSmall: 28
    readonly property int tabAreaClearanceMarginLarge: 50
    /// What the views leave free for the row of tabs above them.
    readonly property int tabAreaClearanceMargin: KCStyle.getOptimumSize(tabAreaClearanceMarginSmall, tabAreaClearanceMarginLarge)
}
