#pragma once

#include "properties/Application.h"
#include "property/PrinterModel.h"

/// The commands of a remote client. It writes them into properties of the application.
class RemoteControlInterface : public PrinterModel {
public:
    using PrinterModel::PrinterModel;

    Bound<StringProperty> remoteOpenApp =
        Bind(Application::RemoteControlProtocol::RemoteOpenApp); ///< the application that the
                                                                 ///< screen shall open
};
