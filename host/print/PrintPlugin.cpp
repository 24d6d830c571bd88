#include "framework/KQPluginInterface.h"

/// The application needs no objects of its own.
class PrintPlugin : public QObject, public KQPluginInterface {
    Q_OBJECT
    Q_PLUGIN_METADATA(IID "Talvo.ZEKOPlugins.Print")
    Q_INTERFACES(KQPluginInterface)
};

#include "PrintPlugin.moc"
