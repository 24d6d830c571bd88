import KCSupport

/// Whether the tags of the user's labels stick on metal.
KCRadioColumn {
    id: root

    property real menuItemWidth: parent ? parent.width : 0
    readonly property bool isThere: KQFeatures.exists(KCFeatures.rfidEncoderSupport)

    width: menuItemWidth
    options: [[0, KCSettings.rfidTagTypeNonMetalString], [1, KCSettings.rfidTagTypeMetalString]]
    selectedValue: isThere && KQRfidInterface.substrateRfidManualMediaTypeIsOnMetal ? 1 : 0
    onChosen: type => {
        if (isThere)
            KQRfidInterface.substrateRfidManualMediaTypeIsOnMetal = type === 1;
    }
}
