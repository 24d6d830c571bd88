/// A page with a title bar.
KCDynamicAppSecondPage {
}
