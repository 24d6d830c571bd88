import QtQuick
import KCControls
import Settings

/// A title button that explains its page.
KCToolbarButton {
    id: root

    property string title: ""
    property string body: ""

    imageSource: "qrc:/KCControls/images/info_button.svg"
    onClicked: explanation.ask()

    Question {
        id: explanation

        title: root.title
        body: root.body
        buttons: KQMessagePresenter.oKButton()
        icon: KQMessagePresenter.infoIcon()
    }
}
