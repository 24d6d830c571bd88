/// An entry of a KCMoreMenuDropDown.
KCDynamicListItem {
}
