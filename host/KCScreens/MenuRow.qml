import QtQuick
import KCControls
import KCSupport

/// One row of a menu, from the columns that KCSettings names.
KCTouchTarget {
    id: root

    property var row: []
    property bool isSwitch: namesSwitch
    property bool showsDescription: false
    property url iconSource: ""
    property color noButtonTextColor: KCStyle.menuFirstLineTextNoButton
    property bool shrinks: false
    property bool wrapsName: true
    property bool wrapsValue: false
    property bool alignsLinesLeft: false
    /// When given, all values begin in one column, after names of this width.
    property int minimumNameWidth: 0

    readonly property int button: row[KCSettings.menuItemButtonIndex] ?? KCSettings.menuNoButtonIndex
    readonly property var tag: row[KCSettings.menuItemTagNameIndex]
    // A tag names a switch. Without a button it is one that may not be used.
    readonly property bool namesSwitch: button === KCSettings.menuSwitchButtonIndex || typeof tag === "string" && tag !== ""
    readonly property bool hasAction: button !== KCSettings.menuNoButtonIndex
                                      && !(isSwitch && row[KCSettings.menuItemSwitchEnabledIndex] === false)

    readonly property KCDynamicSwitchButton switchButton: switchLoader.item as KCDynamicSwitchButton
    // "visible" is false while the page is hidden too; the rows would then change their heights.
    readonly property bool hasPadlock: isSwitch ? !hasAction : row[KCSettings.menuItemShowPadlockIndex] === true
    readonly property real valueEnd: (hasPadlock ? padlock.x : arrow.x) - KCStyle.normalSpacingSize
    readonly property real textWidth: valueEnd - KCStyle.textColumn - (value.text === "" ? 0 : KCStyle.normalSpacingSize)

    signal switched(int state)

    function showSwitch() {
        if (!switchButton)
            return;
        switchButton.objectName = tag ?? "";
        switchButton.on = row[KCSettings.menuItemDisplayValueIndex] ? true : false;
        switchButton.settle();
    }

    implicitWidth: ListView.view ? ListView.view.width : 0
    implicitHeight: showsDescription ? Math.max(KCStyle.menuDoubleRowHeight, texts.height + KCStyle.normalSpacingSize)
                                     : Math.max(KCStyle.menuRowHeight, texts.height + KCStyle.smallSpacingSize, value.height + KCStyle.smallSpacingSize)
    enabled: hasAction
    onRowChanged: showSwitch()

    background: Rectangle {
        visible: root.drawnPressed || (root.switchButton?.pressed ?? false)
        color: KCStyle.lightBackgroundButtonPress
    }

    KCIcon {
        x: KCStyle.largeSpacingSize
        anchors.verticalCenter: parent.verticalCenter
        file: root.iconSource
    }

    Column {
        id: texts

        x: KCStyle.textColumn
        anchors.verticalCenter: parent.verticalCenter
        width: root.minimumNameWidth > 0 ? Math.max(root.minimumNameWidth, name.implicitWidth) : root.textWidth - value.width

        KCText {
            id: name

            width: parent.width
            text: root.row[KCSettings.menuItemNameIndex] ?? ""
            color: root.hasAction || root.isSwitch ? KCStyle.menuFirstLineText : root.noButtonTextColor
            fontSizeMode: root.shrinks ? Text.HorizontalFit : Text.FixedSize
            minimumPixelSize: KCStyle.detailTextPixelSize
            wrapMode: root.wrapsName && !root.shrinks ? Text.Wrap : Text.NoWrap
            maximumLineCount: 2
            elide: Text.ElideRight
        }

        KCText {
            width: parent.width
            visible: text !== ""
            text: root.showsDescription ? root.row[KCSettings.menuItemDescriptionIndex] ?? "" : ""
            color: KCStyle.darkerGray
            // Unseen, it must not make Qt load a further font.
            font.pixelSize: root.showsDescription ? KCStyle.detailTextPixelSize : KCStyle.standardFontPixelSize
            wrapMode: Text.Wrap
            maximumLineCount: 4
            elide: Text.ElideRight
        }
    }

    Rectangle {
        anchors { right: value.left; rightMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
        visible: root.row[KCSettings.menuItemOverrideMarkIndex] === true
        width: KCStyle.getOptimumSize(5, 10)
        height: width
        radius: width / 2
        color: KCStyle.blue
    }

    KCText {
        id: value

        anchors.verticalCenter: parent.verticalCenter
        x: root.valueEnd - width
        width: root.minimumNameWidth > 0 ? root.textWidth - texts.width
            : Math.min(implicitWidth, Math.max(root.textWidth / 2, root.textWidth - name.implicitWidth))
        text: root.isSwitch ? "" : root.row[KCSettings.menuItemDisplayValueIndex] ?? ""
        color: typeof root.tag === "object" ? root.tag : KCStyle.darkerGray
        fontSizeMode: root.shrinks ? Text.HorizontalFit : Text.FixedSize
        minimumPixelSize: KCStyle.detailTextPixelSize
        horizontalAlignment: root.minimumNameWidth > 0 || root.alignsLinesLeft && lineCount > 1 ? Text.AlignLeft : Text.AlignRight
        wrapMode: root.wrapsValue ? Text.Wrap : Text.NoWrap
        elide: Text.ElideRight
    }

    KCIcon {
        id: padlock

        anchors { right: arrow.left; rightMargin: KCStyle.normalSpacingSize; verticalCenter: parent.verticalCenter }
        visible: root.hasPadlock
        size: KCStyle.smallIconSize
        file: visible ? KCStyle.lockIcon : ""
        color: KCStyle.shadowedGray
    }

    // Keeps its place in rows without action, so that all values stay in line.
    Item {
        id: arrow

        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
        width: root.isSwitch ? switchLoader.width : KCStyle.smallIconSize
        height: KCStyle.smallIconSize

        KCIcon {
            visible: !root.isSwitch && root.hasAction
            size: KCStyle.smallIconSize
            file: visible ? "qrc:/KCControls/images/arrow_right.svg" : ""
            color: KCStyle.shadowedGray
        }

        Loader {
            id: switchLoader

            anchors.verticalCenter: parent.verticalCenter
            active: root.isSwitch
            sourceComponent: KCDynamicSwitchButton {}
            onLoaded: {
                // The whole row is touched as the switch: who pushes it may come down beside it.
                root.switchButton.touchSize = Qt.binding(() => Qt.size(2 * root.width, root.height));
                root.switchButton.switchState.connect(root.switched);
                root.showSwitch();
            }
        }
    }

    KCMenuItemDivider {
        anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: parent.right; bottom: parent.bottom }
    }
}
