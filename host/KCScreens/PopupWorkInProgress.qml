import KCControls

/// Locks the place that a page gives it, and tells so when it takes longer.
KCWaitingAnimation {
}
