/*
 * A plug-in that appends each call from its host, in order, to the list "calls" on the QML engine,
 * where a test can read it. Create has to come first, since it stores the engine that the notes go
 * to.
 */
#include "framework/KQPluginInterface.h"

/// Notes on the QML engine what the host asks of it.
class RecordingPlugin : public QObject, public KQPluginInterface {
    Q_OBJECT
    Q_PLUGIN_METADATA(IID "RecordingPlugin")
    Q_INTERFACES(KQPluginInterface)

public:
#ifdef MISSES_FUNCTION
    // The destructor calls this so that the built library really refers to the symbol; a
    // declaration alone would leave no trace in it.
    void NobodyHasIt();
    ~RecordingPlugin() override { NobodyHasIt(); }
#endif
    void Create(const QString &arguments, std::shared_ptr<QQmlApplicationEngine> host) override {
        engine = host;
        Note("Create " + arguments);
    }
    void Init(std::shared_ptr<PublishingPropertyManager> manager,
              std::shared_ptr<VOXLServerAgent>) override {
        Note(manager ? "Init" : "Init without connection");
    }
    void Close() override { Note("Close"); }

private:
    void Note(const QString &call) {
        // Before the first note the property is unset and reads as an empty list.
        engine->setProperty("calls", engine->property("calls").toStringList() << call);
    }

    std::shared_ptr<QQmlApplicationEngine> engine;
};

#include "RecordingPlugin.moc"
