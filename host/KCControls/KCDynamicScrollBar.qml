/// Shows at the right edge of a list where its view stands.
KCScrollBar {
}
