import QtQuick.Templates as T

/// Takes every touch on its parent, also of further fingers, so that nothing below gets one.
T.Pane {
    anchors.fill: parent
}
