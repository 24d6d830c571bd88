import QtQuick
import KCControls

/// Opens the application from the home screen.
KCCommandButton {
    readonly property string picture: "KCControls/images/printer.svg"

    textToDisplay: qsTr("Print") + KQLanguageSupport.retranslate
    textObjectName: "Print App Button"
    pages: [Qt.resolvedUrl("Print.qml"), "qrc:/KCScreens/ScreenTitle.qml", Qt.resolvedUrl("TitleButton.qml")]
    Component.onCompleted: setButtonImages("Print", picture, picture)
}
