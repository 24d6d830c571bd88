import QtQuick
import KCControls

/// Locks the whole application, wherever it is declared, and tells why.
Item {
    id: root

    property string text: ""
    property bool showCalibratingText: true

    KCApplicationLayer {
        owner: root

        KCWaitingAnimation {
            text: (!root.showCalibratingText ? qsTr("Please wait") : root.text !== "" ? root.text : qsTr("Calibrating")) + KQLanguageSupport.retranslate
        }
    }
}
