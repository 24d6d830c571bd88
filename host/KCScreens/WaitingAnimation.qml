import KCControls

/// Locks what it covers, and tells so when it takes longer.
KCWaitingAnimation {
}
