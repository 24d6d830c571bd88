#include "framework/KQUSBConnectionInterface.h"

#include "engine/FileOperation.h"
#include "framework/KQPluginManager.h"

bool KQUSBConnectionInterface::LoadUSBConnectionPlugin(
    const std::shared_ptr<KQPluginManager> &pluginManager) {
    const std::string name = GetUSBConnectionPluginName();
    return !name.empty() && FileOperation::Exists(name) &&
           pluginManager->LoadNonAppPlugin(QString::fromStdString(name));
}
