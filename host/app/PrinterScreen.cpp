/*
 * Adds to the base application the name printerScreen for QML, a window size and the connected
 * state.
 */
#include "host/app/PrinterScreen.h"

#include <QQmlContext>

void PrinterScreen::RegisterInterfaceClasses(QGuiApplication &application,
                                             std::shared_ptr<QQmlApplicationEngine> engine) {
    KQPrinterApp::RegisterInterfaceClasses(application, engine);
    engine->rootContext()->setContextProperty("printerScreen", this);
}

QSize PrinterScreen::WindowSize() const {
    const QStringList size = qEnvironmentVariable("ZEKO_SCREEN", "1024x600").split('x');
    // A missing or unreadable number counts as 0 and is raised to the minimum: "800" gives
    // 800x272.
    return QSize(size.value(0).toInt(), size.value(1).toInt()).expandedTo(QSize(480, 272));
}

void PrinterScreen::CompleteConnection() {
    connected = true;
    emit connectedChanged();
}

#include "moc_PrinterScreen.cpp"
