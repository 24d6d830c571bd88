import KCControls
import KCScreens
import Settings

/// A network that the list lacks: with or without a server for its users.
MenuListSingleLine {
    id: root

    required property KCPage personalPage
    required property KCPage enterprisePage

    visible: false
    leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/OtherWirelessNetworkTitleAndIcon.qml")]
    model: SettingsSettings.networkList
    onSelected: index => {
        NetworkSettings.networkSecurity = NetworkSettings.invalidSecurity;
        NetworkSettings.authentication = NetworkSettings.invalidAuthentication;
        subPages.open(index);
    }

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: SettingsSettings.personal, item: root.personalPage },
            { on: SettingsSettings.enterprise, item: root.enterprisePage }
        ]
    }
}
