import QtQuick
import KCSupport

/// The part of the window that belongs to an application: all below the host's bar.
Item {
    id: root

    property Item applicationArea: root

    width: KCSize.screenWidth
    height: KCSize.screenHeight - KCSettings.menuAreaHeight
    Component.onCompleted: {
        KCSettings.applicationArea = applicationArea;
        // Tests tap faster than people.
        KCSettings.arrivalTime = 0;
    }
}
