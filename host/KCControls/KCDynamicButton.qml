/// A button that a page gives its size. Drawn lower than a finger, it still takes touches around it.
KCButton {
    touchMargin: Math.max(0, Math.ceil((48 - height) / 2))
}
