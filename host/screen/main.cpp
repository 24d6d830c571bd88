#include "ComponentIdentifierStrings.h"
#include "ComponentIdentifiers.h"
#include "common/EndSignals.h"
#include "host/TouchScreen.h"
#include "host/screen/PrinterScreen.h"

#include <QFont>
#include <QGuiApplication>
#include <QStyleHints>

int main(int argc, char **argv) {
    UseTouchScreen();
    KQApp::InitializeQtSettings("PerMain", ComponentIdentifiers::PerMainAndApps,
                                ComponentIdentifierStrings::PerMainAndApps);

    QGuiApplication application(argc, argv);
    EndOnSignals(application);
    // A glove shakes: what stays within this distance is a tap.
    QGuiApplication::styleHints()->setStartDragDistance(16);
    PrinterScreen screen(APPLICATION_VERSION, APPLICATION_BUILD);
    // Qt Quick loads the default font in any case, so let it be that of most texts.
    QFont font = QGuiApplication::font();
    font.setPixelSize(24);
    QGuiApplication::setFont(font);
    return screen.LoadAndExec(application, QUrl("qrc:/host/Main.qml"), screen.FirstPages());
}
