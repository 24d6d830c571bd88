import KCScreens

SettingsSlider {
    leftTitleMenuModel: [Qt.resolvedUrl("../support/SampleTitle.qml")]
    minimumValue: -100
    stepSize: 5
    initialValue: 15
    overrideTooltip: true
    customTooltipText: "+" + currentValue / stepSize
    decreaseText: "Lighter"
    increaseText: "Darker"
    buttonModel: [[0, "Print Test Label"]]
}
