import QtQuick
import QtQuick.Templates as T

/// Takes every touch on its parent, so that nothing below gets one. A hand that rests here presses
/// nothing.
T.Pane {
    anchors.fill: parent
}
