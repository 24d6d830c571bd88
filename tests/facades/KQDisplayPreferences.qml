import QtQml

QtObject {
    property int measurementUnit: 0
    property bool hourFormat24: true
    property bool invertScreen: false
}
