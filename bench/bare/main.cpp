/*
 * Shows the QML window from the resources until it is closed.
 */
#include <QGuiApplication>
#include <QQmlApplicationEngine>

int main(int argc, char **argv) {
    const QGuiApplication application(argc, argv);
    const QQmlApplicationEngine engine(QUrl("qrc:/bare/Main.qml"));
    return QGuiApplication::exec();
}
