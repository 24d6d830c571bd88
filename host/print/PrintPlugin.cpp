#include "framework/KQPluginInterface.h"

/// The application needs no objects of its own.
class PrintPlugin : public QObject, public KQPluginInterface {
    Q_OBJECT
    Q_PLUGIN_METADATA(IID "Talvo.ZEKOPlugins.Print")
    Q_INTERFACES(KQPluginInterface)

public:
    void Create(const QString &, std::shared_ptr<QQmlApplicationEngine>) override {}
    void Init(std::shared_ptr<PublishingPropertyManager>,
              std::shared_ptr<VOXLServerAgent>) override {}
    void Close() override {}
};

#include "PrintPlugin.moc"
