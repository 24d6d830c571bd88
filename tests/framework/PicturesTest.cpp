/*
 * Collects the picture files of two source folders, makes a test row of each and loads it with
 * Qt's image reader. SVG files are then also read as XML, where only simple shapes are allowed and
 * styling by a "style" attribute is not.
 */
#include "support/Folders.h"
#include "support/TestMain.h"

#include <QDirIterator>
#include <QImageReader>
#include <QXmlStreamReader>

/// Every picture of the screen loads, and the drawn ones keep to what the screen can show.
class PicturesTest : public QObject {
    Q_OBJECT

private slots:
    void EveryPictureIsOfTheFamily_data() {
        QTest::addColumn<QString>("path");
        const QString project = InProject("");
        for (const char *folder : {"host", "src/settings/qml"}) {
            QDirIterator files(project + folder, {"*.svg", "*.png", "*.webp"}, QDir::Files,
                               QDirIterator::Subdirectories);
            while (files.hasNext()) {
                const QString path = files.next();
                // The row is named by the path within the project, so a failure tells which file
                // it was.
                QTest::newRow(qPrintable(path.mid(project.size()))) << path;
            }
        }
    }

    void EveryPictureIsOfTheFamily() {
        QFETCH(QString, path);
        // Set before reading, so that a drawing which loads but makes Qt warn about a part of it
        // fails too.
        QTest::failOnWarning(QRegularExpression(".*"));
        QImageReader reader(path);
        const QImage picture = reader.read();
        QVERIFY2(!picture.isNull(), qPrintable(reader.errorString()));
        if (path.endsWith(".svg"))
            CheckDrawing(path);
    }

private:
    static void CheckDrawing(const QString &path) {
        static const QStringList shapes{"svg", "g", "path", "line", "circle", "rect"};
        QFile file(path);
        QVERIFY(file.open(QFile::ReadOnly));
        QXmlStreamReader xml(&file);
        while (!xml.atEnd()) {
            if (xml.readNext() != QXmlStreamReader::StartElement)
                continue;
            QVERIFY2(shapes.contains(xml.name()), qPrintable(xml.name().toString()));
            QVERIFY(!xml.attributes().hasAttribute("style"));
            // Asks for the viewBox only on svg elements; the other shapes pass by the first half
            // of the condition.
            QVERIFY(xml.name() != u"svg" || xml.attributes().hasAttribute("viewBox"));
        }
        // The loop also ends at a syntax error, so a broken file would pass without this.
        QVERIFY2(!xml.hasError(), qPrintable(xml.errorString()));
    }
};

ZEKO_TEST_MAIN(QGuiApplication, PicturesTest)
#include "PicturesTest.moc"
