#pragma once

#include "framework/FacadeRows.h"
#include "framework/KQApp.h"
#include "property/PropertyRow.h"

class KQAppManager;
class KQPluginManager;

/// The application object of a host that drives a printer. QML runs from the start; the printer is
/// connected on a thread of its own.
class KQPrinterApp : public KQApp {
    Q_OBJECT

public:
    KQPrinterApp(std::string version, std::string buildNumber, QObject *parent);
    ~KQPrinterApp() override;

    void RegisterInterfaceClasses(QGuiApplication &app,
                                  std::shared_ptr<QQmlApplicationEngine> engine) override;
    /// Returns at once. Without a printer service it is tried again every second.
    void ConnectToPrinter(const std::shared_ptr<VOXLIF> &printer) override;

    /// Empty before the first connection.
    std::shared_ptr<VOXLServerAgent> GetServerAgent() const { return printer->GetServerAgent(); }

public slots:
    /// Runs on the GUI thread once every model is bound.
    virtual void CompleteConnection() = 0;

signals:
    void connectedToPrinter();
    /// The application keeps running on its values. Follows connectedToPrinter, also when the
    /// printer has gone while its models were made.
    void printerLost();

protected:
    /// Makes the printer's models and binds every facade.
    void BindFacades(const std::shared_ptr<VOXLServerAgent> &client);

    const std::shared_ptr<VOXLPrinter> printer;
    /// Made with the QML engine.
    std::unique_ptr<AppFacades> facades;
    const std::unique_ptr<KQAppManager> appManager;

private:
    Rows<AppFacades> OwnFacades();
    static void *ConnectionThreadBootstrap(void *app);
    bool ConnectToReadyPrinter();
    void WaitForPrinterComponentsToInitialize();
    void WaitForComponent(const PropertyRow<BoolProperty> &initialized);
    /// Once there was a connection.
    void TellLoss();

    const std::string version;
    const std::string buildNumber;
    std::shared_ptr<KQPluginManager> pluginManager;

    std::mutex connecting; ///< no connection is made after the stop
    SimpleEvent stopping{false};
    std::atomic<bool> connected = false;
    bool connectionTold = false, lossTold = false; ///< of the GUI thread
    std::unique_ptr<Thread> connectionThread;
};
