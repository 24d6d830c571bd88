import QtQml

QtObject {
    function appLaunched(name) {}
}
