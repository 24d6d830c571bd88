import QtQml

QtObject {
    property var present: []

    function exists(name) {
        return present.includes(name);
    }
}
