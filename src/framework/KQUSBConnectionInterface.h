#pragma once

#include <memory>
#include <string>

class KQPluginManager;

/// Loads the plug-in that connects the screen over USB, where an application names one.
class KQUSBConnectionInterface {
public:
    virtual ~KQUSBConnectionInterface() = default;

    virtual std::string GetUSBConnectionPluginName() { return {}; }
    bool LoadUSBConnectionPlugin(const std::shared_ptr<KQPluginManager> &pluginManager);
};
