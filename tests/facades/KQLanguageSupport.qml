import QtQml

QtObject {
    property string retranslate: ""
}
