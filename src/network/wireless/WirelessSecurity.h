#pragma once

#include <string>

// How wireless networks name their security.

namespace Authentication {
inline const std::string NONE = "NONE";
inline const std::string OPEN = "OPEN";
inline const std::string SHARED = "SHARED";
inline const std::string WPA = "WPA";
inline const std::string WPA_PSK = "WPAPSK";
inline const std::string WPA_NONE = "WPA_NONE";
inline const std::string WPA2 = "WPA2";
inline const std::string WPA2PSK = "WPA2PSK";
} // namespace Authentication

namespace Encryption {
inline const std::string NONE = "NONE";
inline const std::string WEP40 = "WEP40";
inline const std::string TKIP = "TKIP";
inline const std::string AES = "AES";
inline const std::string WEP104 = "WEP104";
inline const std::string WPA_USEGROUP = "WPA_USEGROUP";
inline const std::string RSN_USEGROUP = "RSN_USEGROUP";
inline const std::string WEP = "WEP";
} // namespace Encryption

namespace EAP {
inline const std::string PEAP = "peap";
inline const std::string TLS = "tls";
} // namespace EAP
