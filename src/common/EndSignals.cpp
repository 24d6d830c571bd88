/*
 * Turns SIGTERM and SIGINT into a normal quit: the handler only writes to an eventfd, and a
 * notifier in the event loop then calls quit.
 */
#include "common/EndSignals.h"

#include <QCoreApplication>
#include <QSocketNotifier>

#include <sys/eventfd.h>

#include <csignal>

void EndOnSignals(QCoreApplication &application) {
    static const int signalled = eventfd(0, EFD_CLOEXEC | EFD_NONBLOCK);
    const auto *notifier = new QSocketNotifier(signalled, QSocketNotifier::Read, &application);
    QObject::connect(notifier, &QSocketNotifier::activated, &application, &QCoreApplication::quit);

    struct sigaction action = {};
    action.sa_handler = [](int) { eventfd_write(signalled, 1); };
    // The reset restores a signal's default action once it has been handled, so its repetition
    // kills the program.
    action.sa_flags = SA_RESETHAND | SA_RESTART;
    for (const int signal : {SIGTERM, SIGINT})
        sigaction(signal, &action, nullptr);
    // Else the next line of the log ends the program once nobody reads it.
    signal(SIGPIPE, SIG_IGN);
}
