// Prints how long labels take to get onto the screen, beside what the painter alone takes for what
// is seen: a design of 200 items after a typed text, and the preview of 9,999 labels. The list of
// 999 read tags stands beside the 16 ms of a frame.
#include "bench/Timing.h"
#include "engine/LabelPainter.h"
#include "host/labels/AddLabels.h"
#include "host/labels/OpenDesign.h"
#include "rfid/KQRfidReadShowInterface.h"
#include "support/AllFacades.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QQmlComponent>
#include <QQuickItem>
#include <QQuickWindow>

#include <cstdio>

static constexpr int Runs = 31;
static constexpr double FrameTime = 16;

// Builds the JSON text of a design whose labels all hold the same items, in four columns. Item 5
// stands in column 1 of row 1, at X 1.05 and Y 0.215; the last of 200 is in row 49 at Y 5.735,
// still within the height of 6. Both counts must be at least 1, since the last comma is cut from
// each list.
static QByteArray DesignOf(int labels, int items) {
    QByteArray list;
    for (int item = 0; item < items; ++item) {
        const int row = item / 4;
        const QByteArray place = "\"X\":" + QByteArray::number(0.1 + item % 4 * 0.95) +
                                 ",\"Y\":" + QByteArray::number(0.1 + row * 0.115);
        // Items 0, 10, 20 and so on are barcodes, the others texts: 20 barcodes among 200 items.
        // All name prompt 1, the one that main fills with a new text.
        list += item % 10 ? "{\"Type\":\"Text\",\"Points\":6,\"Text\":\"Shelf 12\",\"Prompt\":1," +
                                place + "},"
                          : "{\"Type\":\"Barcode\",\"Width\":0.8,\"Height\":0.1,\"Symbology\":"
                            "\"Code 128\",\"Text\":\"Shelf 12\",\"Prompt\":1," +
                                place + "},";
    }
    QByteArray design =
        R"({"Part":{"Width":4,"Height":6,"WebWidth":4,"VerticalGap":0.1},"Labels":[)";
    for (int label = 0; label < labels; ++label)
        design += "{\"Items\":[" + list.chopped(1) + "]},";
    return design.chopped(1) + "]}";
}

static void Print(const char *what, double screen, double painter) {
    std::printf("%-34s %8.2f %8.2f %6.2f\n", what, screen, painter, screen / painter);
}

/// A finger moves a few dozen pixels in a frame; now and then something comes into view.
template <typename Function>
static double LongestFrame(QQuickWindow &window, QQuickItem *flickable, Function afterEach) {
    double longest = 0, y = 0;
    for (int frame = 0; frame < 300; ++frame) {
        longest = std::max(longest, Milliseconds([&] {
                               flickable->setProperty("contentY", y += 40);
                               window.grabWindow();
                           }));
        // Objects given to deleteLater are only deleted by an event loop, and none runs here.
        // Without this line, items that scrolled out of view would pile up and be counted by
        // afterEach. It stays outside the measured time.
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        afterEach();
    }
    return longest;
}

/// All that can be read from a tag.
static std::shared_ptr<KQRfidReadShowInterface>
ReadTags(const std::shared_ptr<PublishingPropertyManager> &manager, int count) {
    auto facade = MakeFacade<KQRfidReadShowInterface>();
    // The facade is connected to its model before the first tag is recorded, and the property that
    // closes the job is set after the last.
    KQRfidReadShowInterface::ConnectModel(facade, RfidReadShowInterface::Create(manager, nullptr));
    facade->setProperty("rfidReadAndShowInProgress", true);
    // All tags carry the same data, so all rows of the list cost about the same.
    for (int tag = 0; tag < count; ++tag) {
        RfidTagDataCollector collector;
        collector.SetEPC("3034257BF7194E4000000001");
        collector.SetTagId("E28011602000000000000001");
        collector.SetUserData(std::string(128, '0'));
        collector.SetAccessPwd("00000000");
        collector.SetKillPwd("00000000");
        collector.EndOfRecord();
    }
    OwnProperty(manager, Application::RfidEncoderOperations::RfidUndetectedCloseJob)
        ->SetValue(true);
    return facade;
}

int main(int argc, char **argv) {
    if (!qEnvironmentVariableIsSet("ZEKO_TEST"))
        return RunInOwnRoot(argc, argv);
    const QGuiApplication application(argc, argv);
    const QDir folder(QString::fromStdString(RootPrefix()));
    folder.mkdir("Store");
    const auto manager = TestApplication::MakeManager();
    const auto tags = ReadTags(manager, 999);
    const AllFacades facades;
    QQmlEngine &engine = *facades.engine;
    engine.addImportPath("qrc:/");
    AddLabels(engine);
    auto *design = qobject_cast<OpenDesign *>(facades.Facade("KQDesignInstance"));
    const auto open = [&](int labels, int items) {
        const QString path = folder.filePath("design.twx");
        QFile file(path);
        if (!file.open(QFile::WriteOnly) || !file.write(DesignOf(labels, items)))
            qFatal("cannot write the design");
        // Closing writes out what is still buffered; the design is read from the same path right
        // after.
        file.close();
        if (!design->open(path))
            qFatal("cannot open the design");
    };
    QQuickWindow window;
    window.resize(450, 424);
    window.show();
    // Creates a control that fills the window and hands it to the caller, who owns it. It is not
    // drawn until the window is grabbed. The component may end here, as the item does not need it
    // to live on.
    const auto make = [&](const QByteArray &type, const QByteArray &module = "KCPrintEngine") {
        QQmlComponent component(&engine);
        component.setData("import " + module + "\n" + type + " {}", QUrl());
        auto *item = qobject_cast<QQuickItem *>(component.createWithInitialProperties(
            {{"parent", QVariant::fromValue(window.contentItem())},
             {"width", window.width()},
             {"height", window.height()}}));
        if (!item)
            qFatal("%s", qPrintable(component.errorString()));
        return std::unique_ptr<QQuickItem>(item);
    };
    // The yardstick: paints the first label alone, without a scene or a window, at the scale that
    // the control uses.
    const auto draw = [&](double scale) {
        PrintEngine::Rendering::DrawLabel(*design->getDesign(), 0, OpenDesign::UnitsPerInch,
                                          QImage::Format_RGB32, scale);
    };

    std::printf("%-34s %8s %8s %6s\n", "ms", "screen", "painter", "ratio");
    {
        open(1, 200);
        const auto editor = make("EditorControl");
        QMetaObject::invokeMethod(editor.get(), "zoomToFit");
        window.grabWindow();
        // Read after zoomToFit, so that the painter draws the label at the size seen in the
        // editor.
        const double scale = editor->property("contentsScale").toDouble();
        int shelf = 0;
        const double redrawn = MedianMilliseconds(Runs, [&] {
            // The number goes up with each run, so the text is always new and no earlier picture
            // of it can serve again.
            design->setTemplateItemValue(1, "Shelf " + QString::number(++shelf));
            QMetaObject::invokeMethod(editor.get(), "loadDesign");
            window.grabWindow();
        });
        Print("200 items after a typed text", redrawn,
              MedianMilliseconds(Runs, [&] { draw(scale); }));
    }

    // Ten items per label: one barcode and nine texts.
    open(9999, 10);
    const auto preview = make("PrintPreviewControl");
    // Measured once, since only the first view after loading is an opening; the control itself has
    // been made before.
    const double opened = Milliseconds([&] {
        QMetaObject::invokeMethod(preview.get(), "regenerateView");
        window.grabWindow();
    });
    const double scale = preview->property("contentsScale").toDouble();
    const auto *surface = preview->findChild<QQuickItem *>("EditorSurface");
    // Items inside a Flickable are children of its content item, so the Flickable is two steps up.
    auto *flickable = surface->parentItem()->parentItem();
    // Counted before scrolling. The yardstick for the opening is the time of one label times the
    // labels held: 3 labels at 2 ms each give 6 ms.
    const int seen = static_cast<int>(surface->childItems().size());
    const double painted = MedianMilliseconds(Runs, [&] { draw(scale); });
    Print("preview of 9,999 labels opens", opened, painted * seen);

    int most = 0;
    // The callback runs after each frame and keeps the highest number of labels held, which shows
    // whether the preview keeps far fewer than all 9,999.
    const double longest = LongestFrame(window, flickable, [&] {
        most = std::max(most, static_cast<int>(surface->childItems().size()));
    });
    Print("longest frame while it scrolls", longest, painted);
    std::printf("labels held at once: %d\n", most);

    // Has to be set before the page is made, because the page finds the tags by this name. The
    // context does not own them; "tags" lives until the end of main.
    engine.rootContext()->setContextProperty("KQRfidReadShowInterface", tags.get());
    std::unique_ptr<QQuickItem> list;
    const auto openList = [&] {
        // The new list is complete before the assignment destroys the old one, so from the second
        // call on the time includes that removal.
        list = make("RfidShowTheLastRead", "\"qrc:/Settings/Diagnostics\"");
        window.grabWindow();
    };
    // The first one also loads the pages that lead there.
    openList();
    Print("list of 999 read tags opens", MedianMilliseconds(Runs, openList), FrameTime);
    // Uses the list that the last call of openList left open.
    Print("longest frame while it scrolls",
          LongestFrame(window, list->findChild<QQuickItem *>("rows"), [] {}), FrameTime);
}
