// Prints how long a menu of 20 and one of 200 rows take to open: from the request to the drawn
// page.
#include "bench/Timing.h"
#include "framework/IconProvider.h"

#include <QGuiApplication>
#include <QQmlComponent>
#include <QQmlContext>
#include <QQmlEngine>
#include <QQmlPropertyMap>
#include <QQuickItem>
#include <QQuickView>
#include <cstdio>
#include <memory>

// The caller sets the number of rows through "count". Each row is an array of index, name and
// value: row 2 is [2, "Setting 2", "Enabled"].
static constexpr auto Menu = R"(
import KCScreens
MenuListSingleLine {
    required property int count
    model: Array.from({ length: count }, (_, i) => [i, `Setting ${i}`, "Enabled"])
}
)";

// The component is compiled beforehand, so creating the rows and drawing them is what counts. The
// page is declared outside the measured function, so it is destroyed after the clock has stopped.
static double OpenMenu(QQuickView &view, QQmlComponent &menu, int rows) {
    std::unique_ptr<QObject> page;
    return Milliseconds([&] {
        page.reset(menu.createWithInitialProperties(
            {{"count", rows}, {"parent", QVariant::fromValue(view.contentItem())}}));
        view.grabWindow();
    });
}

int main(int argc, char **argv) {
    // Qt picks its platform when the application object is constructed, so this must come first.
    // No display is needed then.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    const QGuiApplication application(argc, argv);
    // Stands in for the language object that pages look up by name. It is declared before the view
    // and so outlives it.
    QQmlPropertyMap languages;
    languages.insert("retranslate", "");
    QQuickView view;
    view.resize(1024, 528);
    view.show();
    QCoreApplication::processEvents();
    view.rootContext()->setContextProperty("KQLanguageSupport", &languages);
    view.engine()->addImportPath("qrc:/");
    view.engine()->addImageProvider("icons", new IconProvider);
    QQmlComponent menu(view.engine());
    menu.setData(Menu, QUrl("qrc:/MenuRows.qml"));
    if (menu.isError())
        qFatal("%s", qPrintable(menu.errorString()));

    static constexpr int Runs = 31;
    std::vector<double> few, many;
    // Not recorded: the first opening also pays for what is loaded only once.
    OpenMenu(view, menu, 20);
    // Both sizes take turns, so a slower spell of the machine affects both.
    for (int run = 0; run < Runs; ++run) {
        few.push_back(OpenMenu(view, menu, 20));
        many.push_back(OpenMenu(view, menu, 200));
    }
    const double fewRows = Median(few), manyRows = Median(many);
    // A ratio near 10 means that the time grows with the rows, one near 1 that their number hardly
    // matters.
    std::printf("20 rows: %.2f ms\n200 rows: %.2f ms\nratio: %.2f\n", fewRows, manyRows,
                manyRows / fewRows);
}
