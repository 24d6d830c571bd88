/// An application. The host calls its functions handleLaunchComplete() and handlePostLaunch() after
/// opening it, and handles buttonPressed(button) like a touch on that button of its own bar.
KCPage {
    property bool launchCompleteHandled: false

    signal buttonPressed(string button)
}
