import QtQml
import KCSupport

QtObject {
    Component.onCompleted: {
        KCSize.screenWidth = screenSize.width;
        KCSize.screenHeight = screenSize.height;
    }
}
