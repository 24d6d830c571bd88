#include "simulator/PrinterFiles.h"

#include "Names.h"
#include "engine/PlatformStrings.h"
#include "property/RootPath.h"
#include "simulator/Log.h"
#include "simulator/Profile.h"
#include "simulator/PropertyStore.h"

#include <QDir>
#include <QSaveFile>

static bool Write(const QString &path, const std::string &content) {
    QSaveFile file(path);
    if (file.open(QIODevice::WriteOnly) &&
        file.write(content.data(), static_cast<qint64>(content.size())) >= 0 && file.commit())
        return true;
    Log("cannot write " + path.toStdString());
    return false;
}

bool MakePrinterFiles(const Profile &profile, PropertyStore &store) {
    const auto folderOf = [&](const std::string &component, const std::string &group,
                              const std::string &name) {
        return QString::fromStdString(store.Find({component, group, name})->value);
    };
    const QString features = QString::fromStdWString(PlatformStrings::FilePaths::SystemFeaturesDir);
    for (const QString &folder :
         {features, QString::fromStdString(PlatformStrings::Devices::UsbRootPath),
          QString::fromStdString(RootPath(std::string("/run"))),
          folderOf(ComponentIdentifiers::JobHandler, PropertyGroups::PrintOperations,
                   PropertyNames::PathToStoredJobs),
          folderOf(ComponentIdentifiers::JobHandler, PropertyGroups::PrintOperations,
                   PropertyNames::PathToSpooledJobs),
          folderOf(ComponentIdentifiers::NetworkConfigManager, PropertyGroups::General,
                   PropertyNames::CertificateStore)}) {
        if (!QDir().mkpath(folder)) {
            Log("cannot make the folder " + folder.toStdString());
            return false;
        }
    }
    return Write(features + "/systemfeatures.json", profile.ToJson());
}
