import KCControls

/// Writes down how it is left.
KCPage {
    property string log: ""

    function handleBack() { log += "Back "; return true; }
    function handleHome() { log += "Home "; }
    function handleClose() { log += "closed "; }

    onPageHidden: log += "hidden "
}
