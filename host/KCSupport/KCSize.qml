pragma Singleton
import QtQml

QtObject {
    // The program that shows the pages sets both to the size of its window.
    property int screenWidth: 1024
    property int screenHeight: 600

    function sizedWidth(small, large) {
        return KCStyle.getOptimumSize(small, large);
    }

    function sizedHeight(small, large) {
        return KCStyle.getOptimumSize(small, large);
    }
}
