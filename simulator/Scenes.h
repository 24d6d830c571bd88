#pragma once

#include "simulator/FileTransfer.h"
#include "simulator/JobHandler.h"
#include "simulator/ManualPrinter.h"

#include <filesystem>
#include <map>

/// What happens to a printer in several steps. A scene plays when Simulator/Scene/Play is set to
/// its name and its words, such as "width=2000", one a line. Simulator/Scene/Problem then tells
/// what was wrong with them.
class Scenes {
public:
    Scenes(Simulator &simulator, Component &control, Component &firmware, Component &jobHandler,
           JobHandler &jobs, ManualPrinter &manualPrinter, FileTransfer &fileTransfer);

private:
    using Words = std::map<std::string, std::string>;

    void Play(const std::string &scene);
    void RunOut();
    void LoadRoll(Words &words);
    void PlugIn(const std::filesystem::path &folder);
    void SetError(const std::string &name, bool isSet);

    Component &control, &firmware, &jobHandler;
    std::map<std::string, std::function<void(Words &)>> scenes;
};
