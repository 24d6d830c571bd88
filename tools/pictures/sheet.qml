import QtQuick
import QtQuick.Controls.impl
import QtTest
import Qt.labs.folderlistmodel

// Draws all icons on one sheet, in the sizes and on the grounds of the screen, as pictures.png:
//   QT_QPA_PLATFORM=offscreen /usr/lib/qt6/bin/qmltestrunner -input tools/pictures/sheet.qml
Rectangle {
    id: sheet

    width: 1720
    height: grid.height

    component Icons: Repeater {
        id: icons

        property alias folder: files.folder

        model: FolderListModel {
            id: files

            nameFilters: ["*.svg"]
            showDirs: false
        }
        delegate: Component {
            Item {
                id: icon

                required property url fileUrl
                required property string fileName

                width: 212
                height: 108

                IconImage {
                    y: 4
                    source: icon.fileUrl
                    sourceSize: Qt.size(72, 72)
                }
                Repeater {
                    model: [32, 40]

                    IconImage {
                        required property int modelData

                        x: modelData * 5 - 84
                        y: 4
                        source: icon.fileUrl
                        sourceSize: Qt.size(modelData, modelData)
                    }
                }
                Rectangle {
                    x: 160
                    width: 44
                    height: 44
                    color: "#14283C"

                    IconImage {
                        anchors.centerIn: parent
                        source: icon.fileUrl
                        sourceSize: Qt.size(36, 36)
                        color: "white"
                    }
                }
                IconImage {
                    x: 168
                    y: 50
                    source: icon.fileUrl
                    sourceSize: Qt.size(28, 28)
                    color: "#0B5CAD"
                }
                Text {
                    y: 82
                    width: 200
                    elide: Text.ElideMiddle
                    font.pixelSize: 14
                    text: icon.fileName
                }
            }
        }
    }

    Grid {
        id: grid

        columns: 8

        Icons {
            folder: Qt.resolvedUrl("../../host/KCControls/images")
        }
        Icons {
            folder: Qt.resolvedUrl("../../host/KCScreens/images")
        }
        Icons {
            folder: Qt.resolvedUrl("../../src/settings/qml/images")
        }
        Icons {
            folder: Qt.resolvedUrl("../../src/settings/qml/Network/images")
        }
    }

    TestCase {
        when: windowShown

        function test_sheet() {
            tryVerify(() => grid.height > 1000);
            wait(500);
            grabImage(sheet).save("pictures.png");
        }
    }
}
