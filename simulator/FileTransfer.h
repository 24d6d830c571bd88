#pragma once

#include "engine/Events.h"
#include "simulator/Component.h"

#include <QTimer>

/// Somebody sends a file to the printer: the application follows it through events that it shares
/// with the service, and each step waits until the application has seen the one before.
class FileTransfer {
public:
    /// The outcome "refusal" of FileTransferStatus lets transfers fail.
    explicit FileTransfer(Component &propertyServer);

    void Start(const std::string &name, std::uint32_t size);

private:
    void Report();
    void LookForAnswer();

    Component &server;
    const std::shared_ptr<OSSimpleEvent> changed, processed;
    QTimer timer;
    int step = 0, looks = 0;
};
