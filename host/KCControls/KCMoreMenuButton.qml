import QtQuick
import KCSupport

/// Opens a menu with more actions of a page. The menu is made from its file at the first touch and
/// lies over the page; it shows itself.
KCToolbarButton {
    id: root

    property Item page: null
    property url dropDownMenuURL: ""
    property Item dropDown: null

    signal buttonClicked()

    imageSource: "qrc:/KCControls/images/more.svg"
    onClicked: {
        if (!dropDown && dropDownMenuURL != "")
            dropDown = KCFunctional.loadComponent(dropDownMenuURL, page) ?? null;
        buttonClicked();
    }
}
