pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// How many tags were encoded and how many have failed, ever and since the last reset.
KCDynamicAppSecondPage {
    id: root

    readonly property int activeView: RfidEncoderSettings.countersActiveViewValue
    readonly property var currentCounterModel: activeView === RfidEncoderSettings.sessionViewValue ? RfidEncoderSettings.sessionCounterMenu : RfidEncoderSettings.lifetimeCounterMenu

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidViewCountersTitle.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidViewCountersResetButton.qml")]
    onPageShown: tabs.nextView = RfidEncoderSettings.lifetimeViewValue

    TabControl {
        id: tabs

        anchors { fill: parent; topMargin: root.appTitleBottom }
        dataModel: [qsTranslate("RfidSettings", "Lifetime") + KQLanguageSupport.retranslate, qsTranslate("RfidSettings", "Session") + KQLanguageSupport.retranslate]
        viewsWithoutDelay: [RfidEncoderSettings.lifetimeViewValue, RfidEncoderSettings.sessionViewValue]
        noDelay: true
        nextView: RfidEncoderSettings.lifetimeViewValue
        onNextViewChanged: RfidEncoderSettings.countersActiveViewValue = nextView

        Column {
            y: KCStyle.getOptimumSize(28, 50)
            width: parent.width

            Repeater {
                model: root.currentCounterModel.length

                Rectangle {
                    id: row

                    required property int index
                    readonly property var counter: root.currentCounterModel[index]

                    width: parent.width
                    height: KCStyle.getOptimumSize(35, 70)
                    color: counter[1]

                    KCText {
                        anchors { left: parent.left; leftMargin: KCStyle.textColumn; verticalCenter: parent.verticalCenter }
                        text: row.counter[2]
                        color: KCStyle.menuFirstLineText
                    }

                    KCText {
                        objectName: "count"
                        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; verticalCenter: parent.verticalCenter }
                        text: row.counter[3]
                        color: KCStyle.menuFirstLineText
                        font.bold: true
                    }
                }
            }
        }
    }
}
