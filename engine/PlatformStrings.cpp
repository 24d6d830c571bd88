/*
 * Builds the paths once, while the static objects of the program are set up, so a root that
 * changes later does not reach them. Static objects of other source files must not rely on them in
 * their own setup, since the order between source files is not fixed.
 */
#include "engine/PlatformStrings.h"

#include "common/RootPath.h"

namespace PlatformStrings {
namespace ComponentPaths {
const std::wstring PropertyServer = RootPath(std::wstring(L"/run/PropertyServer"));
const std::wstring JobHandler = RootPath(std::wstring(L"/run/JobHandler"));
} // namespace ComponentPaths

namespace FilePaths {
const std::wstring AppBin = RootPath(std::wstring(L"/boot/bin"));
const std::string Store = RootPath(std::string("/Store"));
const std::wstring SystemFontsDir = RootPath(std::wstring(L"/boot/qt/lib/fonts/"));
// Has no RootPath because the store, which goes before it, contains the root already.
const std::string UserGraphic = "/graphics";
const std::wstring SystemFeaturesDir = RootPath(std::wstring(L"/boot/SystemFeatures"));
const std::string TranslationsPath = RootPath(std::string("/boot/translations"));
const std::string ErrorDetectorsTranslationsPath =
    RootPath(std::string("/boot/translations/errors"));
const std::wstring ExternalCertificateRoot = RootPath(std::wstring(L"/media/usb1/certificates"));
} // namespace FilePaths

namespace Devices {
const std::filesystem::path UsbRootPath = RootPath(std::string("/media"));
const std::wstring UsbPath = RootPath(std::wstring(L"/media/usb1"));
const std::string UsbName = "usb";
const std::wstring DirSlash = L"/";
} // namespace Devices
} // namespace PlatformStrings
