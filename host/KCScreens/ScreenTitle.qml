import KCControls

/// The title of a screen, from its properties title and titleIcon.
KCAppTitleAndIcon {
    property var page: null

    appTitleText: page?.title ?? ""
    appIconSource: page?.titleIcon ?? ""
}
