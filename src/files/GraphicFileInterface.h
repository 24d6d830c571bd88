#pragma once

#include "files/FileObjectInterface.h"

/// The user's pictures for labels.
class GraphicFileInterface : public FileObjectInterface {
public:
    explicit GraphicFileInterface(const ModelSetup &setup)
        : FileObjectInterface(setup, AppSettings::UserGraphicsDir(),
                              Application::AppGeneral::GraphicFilesSortByIndex) {}

    /// How pages show them; only pages know what the values mean.
    Bound<UInt32Property> viewMode = Bind(Application::AppGeneral::GraphicFilesViewMode);
};
