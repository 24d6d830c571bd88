import KCSupport

/// A whole page for white text.
KCPage {
    color: KCStyle.secondaryDarkBlue
}
