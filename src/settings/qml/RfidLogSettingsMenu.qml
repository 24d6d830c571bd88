import KCScreens
import Settings

/// What the printer notes of the tags.
MenuListSingleLine {
    id: root

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidLogSettingsTitle.qml")]
    model: RfidEncoderSettings.logSettingsMenuList
    onSelected: index => subPages.open(index)

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: RfidEncoderSettings.dataToRecord, item: dataToRecordList },
            { on: RfidEncoderSettings.counters, name: "CountersPage", url: Qt.resolvedUrl("RfidViewCounters.qml") }
        ]
    }

    MenuListWithRadio {
        id: dataToRecordList

        visible: false
        leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidLogDataToRecordTitle.qml")]
        model: RfidEncoderSettings.dataToRecordList
        selectedIndex: KQRfidInterface.rfidLogMode
        onSelected: index => KQRfidInterface.rfidLogMode = index
    }
}
