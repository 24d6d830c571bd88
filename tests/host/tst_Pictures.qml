import QtQuick
import KCSupport
import "../support"

/// Shows each file of pictures/ under the host's bar and stores what is seen. The item that a file
/// names in a property "touched" has a finger on it; one with a property "ready" is awaited.
TestScreen {
    id: screen

    height: KCSize.screenHeight
    applicationArea: application

    Rectangle {
        anchors.fill: parent
        color: KCStyle.white
    }

    Rectangle {
        width: parent.width
        height: KCSettings.menuAreaHeight
        color: KCStyle.secondaryDarkBlue
    }

    Item {
        id: application

        anchors { fill: parent; topMargin: KCSettings.menuAreaHeight }
    }

    PageTest {
        name: "Pictures"

        function test_picture_data() {
            return pictureFiles.map(file => ({ tag: file.replace(".qml", "") }));
        }

        function test_picture(row) {
            const component = Qt.createComponent("../pictures/" + row.tag + ".qml");
            compare(component.errorString(), "");
            const picture = createTemporaryObject(component, application);
            if (picture.touched)
                mousePress(picture.touched);
            tryVerify(() => picture.ready ?? true);
            waitForRendering(picture);
            grabImage(screen).save(`${pictureFolder}/${row.tag}-${screen.width}.png`);
            if (picture.touched)
                mouseRelease(picture.touched);
        }
    }
}
