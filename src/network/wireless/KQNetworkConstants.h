#pragma once

#include <QObject>

/// The numbers that pages and models of Wi-Fi networks share.
class KQNetworkConstants : public QObject {
    Q_OBJECT

public:
    enum WifiMode { UnknownMode, STAMode };
    Q_ENUM(WifiMode)

    enum NetworkType {
        TypeNone,
        Station,
        StationPersonal,
        StationPersonalOpen,
        StationPersonalWEP,
        StationPersonalWPAPSK,
        StationEnterprise
    };
    Q_ENUM(NetworkType)

    /// A WEP network is told by its type.
    enum NetworkSecurity { NONE, WPA, WPAPSK, WPA2, WPA2PSK };
    Q_ENUM(NetworkSecurity)

    enum EnterpriseAuthentication { EAP_PEAP_MS_CHAP_V2, EAP_TLS };
    Q_ENUM(EnterpriseAuthentication)

    enum Miscellaneous {
        START_WEP_KEY_INDEX = 1,
        NUM_WEP_KEY_INDICIES = 4,
        MIN_PASSWORD_LENGTH_WEP = 1,
        MIN_PASSWORD_LENGTH_ENTERPRISE = 1,
        MIN_PASSWORD_LENGTH_PERSONAL = 8,
        MAX_PASSWORD_LENGTH = 63
    };
    Q_ENUM(Miscellaneous)
};
