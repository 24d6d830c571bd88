import QtQuick
import KCScreens

DateTimeScreen {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/SetDateTimeTitleAndIcon.qml")]
}
