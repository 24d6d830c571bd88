#pragma once

#include "simulator/Component.h"

#include <deque>

/// Turns the designs of the desktop software into jobs of the store, as the application asks for
/// it: first a new job with one label, later all labels. Each request is answered once, in order.
class DesignRenderer {
public:
    DesignRenderer(Component &application, Component &jobHandler);

private:
    struct Request {
        bool wholeJob;
        bool succeeds;
        std::string text; ///< JSON with the options and the path of the design
    };

    void Add(bool wholeJob, bool succeeds);
    void RenderNext();
    void Answer();

    /// The labels from this one on, then the answer.
    void DrawPages(std::uint32_t page);

    Component &application, &jobHandler;
    std::deque<Request> requests; ///< the first one is being rendered or was just answered
    bool answered = false;
    QObject drawing;
};
