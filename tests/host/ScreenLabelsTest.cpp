/*
 * Compares what the QML preview shows with what the print path writes to disk, and checks how
 * edited templates are saved. A test writes a JSON template with Labels, opens it through the
 * shared OpenDesign, and then reads back pages, prompt values or job metadata. All tests use the
 * same template file and the same facades, so each one writes the file and opens it again before
 * it looks at the design. The main test sets up a print job, renders the same design in a window,
 * and compares both images label by label.
 */
#include "engine/FileStream.h"
#include "engine/JSONPrintJob.h"
#include "engine/JobMetaData.h"
#include "host/labels/AddLabels.h"
#include "host/labels/DesignPrint.h"
#include "support/AllFacades.h"
#include "support/TestMain.h"

#include <QQmlComponent>
#include <QQuickItem>
#include <QQuickWindow>

/// The labels of the screen, and the jobs that it makes of a template.
class ScreenLabelsTest : public QObject {
    Q_OBJECT

    const QString file = InRoot("/" + QString(245, 'S') + ".TWK");
    std::unique_ptr<AllFacades> facades;
    // This pointer and the next are borrowed from the facades and are not deleted here.
    OpenDesign *design = nullptr;
    DesignPrint *print = nullptr;

    // Gives null when the facade of that name is not a T.
    template <typename T> T *Object(const char *name) const {
        return qobject_cast<T *>(facades->Facade(name));
    }

    // The part is spliced unescaped into the "Part" object, so it has to be a list of JSON members
    // without the outer braces. The template has three labels, and the first one has a barcode and
    // two texts that are tied to prompts.
    static QByteArray Labels(const QByteArray &part) {
        return R"({"Part": {)" + part + R"(},
            "Prompts": [{"Text": "Part", "Type": "barcode"}, {"Text": "Batch"}],
            "Labels": [
                {"Items": [
                    {"Type": "Text", "X": 0.1, "Y": 0.05, "Points": 9, "Text": "", "Prompt": 1},
                    {"Type": "Text", "X": 0, "Y": 0, "Points": 5, "Text": "Sample", "Prompt": 2},
                    {"Type": "Barcode", "X": 0.1, "Y": 0.25, "Width": 1.2, "Height": 0.3,
                     "Symbology": "Code 128", "Text": "", "Prompt": 1}]},
                {"Items": [{"Type": "Text", "X": 0.3, "Y": 0.1, "Points": 14, "Text": "2"}]},
                {"Items": [{"Type": "Text", "X": 0.3, "Y": 0.1, "Points": 14, "Text": "3"}]}]})";
    }

    // Pages are files named by their number, counted from 0. A page that cannot be read, or has no
    // preview, gives a null image, whose empty rectangle then fails the contains check of the
    // caller.
    static QImage PrintedPage(const QString &folder, int page) {
        FileStream stream((folder + '/' + QString::number(page)).toStdString(), FileStream::READ);
        JSONPrintJob record;
        const bool isRead = record.ImportData(stream);
        const auto preview = record.GetPreviewImage();
        if (!isRead || !preview)
            return {};
        const auto &bytes = preview->second;
        return QImage::fromData(bytes.data(), static_cast<int>(bytes.size()));
    }

private slots:
    void initTestCase() {
        facades = std::make_unique<AllFacades>();
        facades->engine->addImportPath("qrc:/");
        AddLabels(*facades->engine);
        design = Object<OpenDesign>("KQDesignInstance");
        print = Object<DesignPrint>("KQPrintProcessorInstance");
    }

    void ScreenShowsWhatIsPrinted_data() {
        QTest::addColumn<QByteArray>("part");
        QTest::newRow("upright") << QByteArray(R"("Width": 1.5, "Height": 0.7)");
        QTest::newRow("landscape") << QByteArray(R"("Width": 1.5, "Height": 0.7,
            "IsLandscape": true)");
        // With two columns the three labels need two pages: places 0 and 1 share page 0, and place
        // 2 starts page 1.
        QTest::newRow("side by side") << QByteArray(R"("Width": 1.5, "Height": 0.7,
            "ColumnsPerSheet": 2, "HorizontalGap": 50, "WebWidth": 3.2)");
        QTest::newRow("continuous") << QByteArray(R"("Width": 1.5, "Height": 0.7,
            "IsContinuous": true, "VerticalGap": 1)");
        // Sizes are in inches: 0.197 times 25.4 is about 5 mm, and 39.37 inches are 1 m.
        QTest::newRow("5 mm") << QByteArray(R"("Width": 0.197, "Height": 0.197)");
        QTest::newRow("5 mm, six across") << QByteArray(R"("Width": 0.197, "Height": 0.197,
            "ColumnsPerSheet": 6, "HorizontalGap": 80)");
        QTest::newRow("1 m") << QByteArray(R"("Width": 4, "Height": 39.37)");
        QTest::newRow("1 m, landscape") << QByteArray(R"("Width": 39.37, "Height": 0.5,
            "IsLandscape": true)");
    }

    void cleanupTestCase() { facades.reset(); }

    /// An application has edited the design of a stored job.
    void JobPrintsTheLabelsOfItsSavedDesign() {
        const QString folder = InRoot("/Store/JobStore/1");
        JobMetaDataContainer data;
        data.JobName = "Shelf";
        data.NumberOfPages = 6;
        data.PagesPerCopy = 3;
        data.Copies = 2;
        QVERIFY(QDir().mkpath(folder) &&
                JSONJobMetaData::WriteMetaData(folder.toStdString(), data));
        Write(file, Labels(R"("Width": 1.5, "Height": 0.7)"));
        QVERIFY(design->open(file));
        design->getDesign()->options.SetPrintCopies(2);
        // Two of the three labels are left. With 2 copies that makes 4 pages, where the stored job
        // had 3 times 2, which is 6.
        design->deleteLabel(0);
        // Saving under a name other than the job's leaves its metadata at 6 pages. Saving as
        // "Shelf", the name of the job, updates them to 4.
        for (const auto &[name, pages] :
             {std::pair("/copy.TWXP", 6), std::pair("/Shelf.TWXP", 4)}) {
            QVERIFY(design->save(folder + name));
            QCOMPARE(JSONJobMetaData::ReadMetaData(folder.toStdString()).NumberOfPages, pages);
        }
    }

    void PickedTextKeepsItsLines() {
        Write(file, Labels(R"("Width": 1.5, "Height": 0.7)"));
        QVERIFY(design->open(file));
        // The line break \r\n becomes a plain \n, and the control character 0x1D inside the word
        // is dropped.
        design->setTemplateItemValue(1, "Miller\r\nBre\x1dmen");
        QCOMPARE(design->getDesign()->PromptValues().at(1), "Miller\nBremen");
    }

    /// The preview at its true size, dot for dot.
    void ScreenShowsWhatIsPrinted() {
        QFETCH(QByteArray, part);
        Write(file, Labels(part));
        QVERIFY(design->open(file));
        design->setTemplateItemValue(1, "K-2048");
        const QString job = print->setupTemplateDirectoryAndDataForPrint(InRoot("/Jobs/"), 1);

        QQuickWindow window;
        window.resize(1000, 1600);
        QQmlComponent component(facades->engine.get());
        // At scale 1 one pixel of the surface stands for one printed dot, which the comparison
        // below relies on.
        component.setData("import KCPrintEngine\nPrintPreviewSurface { contentsScale: 1 }", QUrl());
        QVERIFY2(component.isReady(), qPrintable(component.errorString()));
        // Declared after the window and the component, the surface is destroyed before both of
        // them.
        const std::unique_ptr<QObject> surface(component.createWithInitialProperties(
            {{"parent", QVariant::fromValue(window.contentItem())}}));
        QMetaObject::invokeMethod(surface.get(), "reloadDesign");
        QMetaObject::invokeMethod(surface.get(), "updateDynamicLabelVisibility",
                                  Q_ARG(QVariant, QVariant()), Q_ARG(QVariant, QVariant()));
        window.show();
        QVERIFY(QTest::qWaitForWindowExposed(&window));

        const QVariantList places =
            surface->property("allLabels").value<QJSValue>().toVariant().toList();
        QCOMPARE(places.size(), 3);
        const QSize size(surface->property("currentLabelWidth").toInt(),
                         surface->property("currentLabelHeight").toInt());
        const int columns = design->numLabelsPerRow();
        for (int place = 0; place < places.size(); ++place) {
            const QVariantMap slot = places[place].toMap();
            const QRect label({qRound(slot["xPos"].toDouble()), qRound(slot["yPos"].toDouble())},
                              size);
            // The column times label width plus gap gives the left edge on the page. With two
            // columns, place 1 starts at one width plus one gap, and place 2 is back at 0.
            const QPoint onPage(qRound(place % columns * (size.width() + design->horizontalGap())),
                                0);
            const QImage page = PrintedPage(job, place / columns);
            QVERIFY(page.rect().contains(QRect(onPage, size)));
            // A long label is seen in parts: its beginning and its end.
            for (const int y : {label.top(), label.bottom() + 1 - window.height()}) {
                // The first pass puts the top of the label at window row 0, the second its last
                // row at the bottom of the window. A label 200 high at top 0 gives y = 200 - 1600
                // = -1400 in the second pass, so it moves down and is still seen whole.
                surface->setProperty("y", -y);
                const QImage screen = window.grabWindow().convertToFormat(QImage::Format_Mono);
                const QRect seen = label.translated(0, -y) & screen.rect();
                // Undoes the scrolling, then replaces the label's corner on the surface by its
                // corner on the page, so both rectangles cover the same dots.
                const QRect printed = seen.translated(onPage - label.topLeft() + QPoint(0, y));
                QVERIFY(!seen.isEmpty());
                // Images of different formats do not compare equal, so both sides are brought to
                // RGB32.
                QCOMPARE(screen.copy(seen).convertToFormat(QImage::Format_RGB32),
                         page.copy(printed).convertToFormat(QImage::Format_RGB32));
            }
        }
    }
};

// A QQuickWindow needs a QGuiApplication, a core application is not enough.
ZEKO_TEST_MAIN(QGuiApplication, ScreenLabelsTest)
#include "ScreenLabelsTest.moc"
