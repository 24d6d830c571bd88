import Settings

/// How to replace the tarp.
LoadPositionPage {
}
