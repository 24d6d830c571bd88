import KCControls
import KCScreens
import Settings

/// A network that the list lacks: with or without a server for its users.
MenuListSingleLine {
    id: root

    required property KCPage personalPage
    required property KCPage enterprisePage

    /// A security of the other kind doesn't count.
    function choose(securities) {
        NetworkSettings.otherNetwork = true;
        if (securities.every(([code]) => code !== NetworkSettings.networkSecurity))
            NetworkSettings.networkSecurity = NetworkSettings.invalidSecurity;
    }

    visible: false
    leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/OtherWirelessNetworkTitleAndIcon.qml")]
    model: SettingsSettings.networkList
    onSelected: index => subPages.open(index)

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: SettingsSettings.personal, item: root.personalPage, before: () => root.choose(NetworkSettings.personalSecurityList) },
            { on: SettingsSettings.enterprise, item: root.enterprisePage, before: () => root.choose(NetworkSettings.enterpriseSecurityList) }
        ]
    }
}
