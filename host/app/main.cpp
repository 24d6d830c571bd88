/*
 * Starts the screen of the printer. The environment variables and Qt settings must come before
 * QGuiApplication, which reads its environment while it is constructed; the result of LoadAndExec
 * becomes the exit code.
 */
#include "Names.h"
#include "host/ScreenKeyboard.h"
#include "host/app/PrinterScreen.h"

#include <QGuiApplication>
#include <QStyleHints>

int main(int argc, char **argv) {
    UseScreenKeyboard();
    KQApp::InitializeQtSettings("PerMain", ComponentIdentifiers::PerMainAndApps,
                                ComponentIdentifierStrings::PerMainAndApps);

    QGuiApplication application(argc, argv);
    // A glove shakes: what stays within this distance is a tap.
    QGuiApplication::styleHints()->setStartDragDistance(16);
    PrinterScreen screen(APPLICATION_VERSION, APPLICATION_BUILD);
    return screen.LoadAndExec(application, QUrl("qrc:/host/Main.qml"));
}
