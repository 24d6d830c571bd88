import KCScreens
import KCSupport

MenuListSingleLine {
    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]
    noButtonTextColor: KCStyle.menuFirstLineText
    multipleLinesLeftAlignment: true
    minimumFieldWidth: 50
    model: [
        [KCSettings.menuNoButtonIndex, "EPC", "3034 257B F468 D480 0000 03E9"],
        [KCSettings.menuNoButtonIndex, "TID", "E280 1160 2000 7A4C\nE280 1160 2000 7A4D\nE280 1160 2000 7A4E"],
        [KCSettings.menuNoButtonIndex, "USER", "0123 4567 89AB CDEF ".repeat(8)],
        [KCSettings.menuNoButtonIndex, "RSSI", -45]
    ]
}
