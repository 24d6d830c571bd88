import Settings

/// How to clean the diverter.
LoadPositionPage {
}
