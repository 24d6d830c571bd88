#pragma once

#include "core/ModelRows.h"
#include "properties/Application.h"
#include "property/PrinterModel.h"

class ManualPrintManager;
class PrintJobListerFiles;

/// The commands of a remote client. It writes them into properties of the application, which keep
/// them. Those for jobs need a printer without a spooler.
class RemoteControlInterface : public PrinterModel {
public:
    static std::shared_ptr<RemoteControlInterface> Create(const ModelSetup &setup);
    using PrinterModel::PrinterModel;

    /// The name of a stored job that shall be opened.
    Bound<StringProperty> remoteOpen = Bind(Application::RemoteControlProtocol::RemoteOpen);
    /// What became of it.
    Bound<StringProperty> remoteOpenStatus =
        Bind(Application::RemoteControlProtocol::RemoteOpenStatus);
    Bound<BoolProperty> remoteClearQueue =
        Bind(Application::RemoteControlProtocol::RemoteClearQueue);
    /// The application that the screen shall open.
    Bound<StringProperty> remoteOpenApp = Bind(Application::RemoteControlProtocol::RemoteOpenApp);

private:
    void OpenJob();
    void ClearQueue();

    std::shared_ptr<PrintJobListerFiles> storedJobs;
    std::shared_ptr<ManualPrintManager> printManager;
};
