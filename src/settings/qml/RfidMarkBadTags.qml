import KCScreens
import Settings

/// Whether the printer marks labels whose tag has failed.
MenuListWithRadio {
    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidMarkBadTagsTitle.qml")]
    rightTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidMarkBadTagsInfoButton.qml")]
    model: RfidEncoderSettings.markBadTagsList
    selectedIndex: KQRfidInterface.rfidMarkBadTags ? RfidEncoderSettings.markBadTagsEnabled : RfidEncoderSettings.markBadTagsDisabled
    onSelected: index => KQRfidInterface.rfidMarkBadTags = index === RfidEncoderSettings.markBadTagsEnabled

    RfidBadTagSample {
        visible: KQRfidInterface.markBadTagsInfoActive
    }
}
