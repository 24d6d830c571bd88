import QtQuick
import KCControls

Item {
    anchors.fill: parent

    KCIPAddressVirtualKeyboard {
        labelText: "Default Gateway:"
        ipAddressInitial: "192.168.1."
        Component.onCompleted: {
            visible = true;
            enter();
        }
    }
}
