#pragma once

class QCoreApplication;

/// The printer's programs have no window to close: SIGTERM and Ctrl-C end them as closing one does,
/// so that they store what they hold. A second signal ends them at once.
void EndOnSignals(QCoreApplication &application);
