#pragma once

#include <filesystem>
#include <string>

/// Where the printer keeps what the application needs.
namespace PlatformStrings {
namespace ComponentPaths {
extern const std::wstring PropertyServer;
extern const std::wstring JobHandler;
} // namespace ComponentPaths

namespace FilePaths {
extern const std::wstring AppBin;
extern const std::string Store;
extern const std::wstring SystemFontsDir; ///< ends with "/"
extern const std::string UserGraphic;     ///< to be appended to the store
extern const std::wstring SystemFeaturesDir;
extern const std::string TranslationsPath;
extern const std::string ErrorDetectorsTranslationsPath;
extern const std::wstring ExternalCertificateRoot;
} // namespace FilePaths

namespace Devices {
extern const std::filesystem::path UsbRootPath;
extern const std::wstring UsbPath;
extern const std::string UsbName;
extern const std::wstring DirSlash;
} // namespace Devices
} // namespace PlatformStrings
