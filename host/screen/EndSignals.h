#pragma once

class QCoreApplication;

/// A printer's screen has no window to close: SIGTERM and Ctrl-C end the program as closing it
/// does, so that the open page and the preferences store their values. A second signal ends it at
/// once.
void EndOnSignals(QCoreApplication &application);
