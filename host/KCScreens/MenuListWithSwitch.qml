import KCSupport

/// A menu of switches with descriptions. It reports them by button index.
MenuListSingleLine {
    /// Pairs [button index, condition]: the row is hidden while the condition holds.
    property var skipList: []

    onlySwitches: true
    showsDescriptions: true
    shownRows: model.filter(row => !skipList.some(([button, isHidden]) => isHidden && button === row[KCSettings.menuItemButtonIndex]))
}
