import QtQuick
import KCSupport

/// A title with the picture of an icon type, over what it names.
KCAppTitleAndIcon {
    property alias iconType: icon.iconType

    width: parent ? parent.width : 0

    KCIconDisplay {
        id: icon

        x: KCStyle.largeSpacingSize
        anchors.verticalCenter: parent.verticalCenter
    }

    KCMenuItemDivider {
        anchors.bottom: parent.bottom
        color: KCStyle.appTitleDividerGrey
    }
}
