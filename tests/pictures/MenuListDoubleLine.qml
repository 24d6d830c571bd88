import KCScreens
import KCSupport

MenuListDoubleLine {
    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]
    model: [
        [1, "Print Speed", "6 ips", "Adjusts the print speed.", "", "", false, true],
        [2, "Printhead Pressure", "Medium", "Printhead balance to prevent ribbon wrinkle."],
        [KCSettings.menuSwitchButtonIndex, "Print on Demand", 0, "Print labels one at a time.", "printOnDemand", "", false, false, false],
        [KCSettings.menuSwitchButtonIndex, "Force Print Preview", true, "Force print preview after filling template.", "forcePrintPreview"],
        [KCSettings.menuNoButtonIndex, "Label Roll Type", "Gap", "Type of label roll installed into printer"],
        [3, "Wrap Count", 4, "Controls the number of times the printer spins around the wire when wrapping. Increase wrap count when you have a long label and a cable that is small in diameter."],
        [4, "QSL Scripts", "", "Settings for QSL scripts."]
    ]
}
