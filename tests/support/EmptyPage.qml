import KCControls

KCPage {
}
