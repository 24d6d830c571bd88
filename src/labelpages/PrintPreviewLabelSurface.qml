import QtQuick
import EditorLabel
import KCSupport

/// One label of the preview. A landscape label lies on its side, as on the roll.
Item {
    id: root

    readonly property real initialLabelScale: 1
    property real labelScale: initialLabelScale
    property int contentIndex: 0
    property real labelWidth: 200
    property real labelHeight: 200
    property bool loadImmediately: true
    property Translate translate: Translate { x: 300; y: 300 }

    function reloadLabel() {
        label.renderLabel(KQDesignInstance, 0, contentIndex, KCEnums.drawModePreview);
    }

    function setOrientationSettings() {
        if (!KQDesignInstance.isLandscape)
            return;
        // From the label itself: this item may be turned already.
        translate.x = (sheet.height - sheet.width) / 2;
        translate.y = -translate.x;
        sheet.transform = translate;
        sheet.rotation = 270;
        height = sheet.width;
        width = sheet.height;
    }

    width: sheet.width
    height: sheet.height
    scale: labelScale
    transformOrigin: Item.TopLeft

    Rectangle {
        id: sheet

        width: root.labelWidth
        height: root.labelHeight
        color: KCStyle.labelSurfaceColor
        clip: true

        EditorLabel {
            id: label

            drawMode: KCEnums.drawModePreview
            onWidthChanged: root.labelWidth = width
            onHeightChanged: {
                root.labelHeight = height;
                root.setOrientationSettings();
            }
            Component.onCompleted: if (root.loadImmediately) root.reloadLabel()
        }
    }
}
