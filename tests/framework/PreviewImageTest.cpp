/*
 * Writes picture files and print jobs with and without a preview, then lets a QML Image ask
 * KQPreviewImageProvider for them by path. The size that the Image takes on tells what was found:
 * the size of the picture or 0 by 0. The file names in the rows have to match those written in
 * initTestCase.
 */
#include "engine/FileStream.h"
#include "engine/JSONPrintJob.h"
#include "framework/KQPreviewImageProvider.h"
#include "support/TestMain.h"

#include <QBuffer>
#include <QQmlComponent>
#include <QQmlEngine>

/// Pages name files, the provider finds pictures in them.
class PreviewImageTest : public QObject {
    Q_OBJECT

    const QString root = qEnvironmentVariable("ZEKO_ROOT") + "/";

    // Makes a job of one page with these bytes as its preview and exports it. The bytes are not
    // checked here, so a test can store an empty preview or one that is no picture.
    void WriteJob(const QString &name, const QByteArray &preview) {
        QVERIFY(QDir().mkpath(QFileInfo(root + name).path()));
        auto page = std::make_unique<PrintPage>(0);
        page->SetPreview({preview.begin(), preview.end()});
        JSONPrintJob job;
        job.AddPrintPage(std::move(page));
        FileStream file((root + name).toStdString(), FileStream::WRITE);
        QVERIFY(job.ExportData(file));
    }

private slots:
    void initTestCase() {
        QImage picture(60, 20, QImage::Format_RGB32);
        picture.fill(Qt::white);
        QVERIFY(picture.save(root + "picture.png"));
        QBuffer bytes;
        QVERIFY(picture.save(&bytes, "PNG"));
        // The name holds characters with a meaning in URLs, such as #, % and ?, as well as a line
        // break, and must still lead to the file. Its slash makes "0" a file in a folder of its
        // own, which WriteJob creates.
        WriteJob("Sale\n#1.5: 50% off?/0", bytes.data());
        WriteJob("job.page", bytes.data());
        WriteJob("none", "");
        WriteJob("drawn", "");
        // The job "drawn" has no preview itself, but this picture lies beside it.
        QVERIFY(picture.save(root + "drawn.thumbnail.bmp"));
        WriteJob("broken", "PNG");
    }

    void PagesShowFiles_data() {
        QTest::addColumn<QString>("file");
        QTest::addColumn<QSize>("wanted");
        QTest::addColumn<QSize>("shown");
        QTest::newRow("picture") << "picture.png" << QSize() << QSize(60, 20);
        // The picture keeps its proportions within the wanted square: 30 / 60 = 0.5, so 20 becomes
        // 10.
        QTest::newRow("smaller") << "picture.png" << QSize(30, 30) << QSize(30, 10);
        QTest::newRow("job") << "Sale\n#1.5: 50% off?/0" << QSize() << QSize(60, 20);
        // No file of this name is written. The picture has to come from the preview of the job
        // "0".
        QTest::newRow("job without thumbnail")
            << "Sale\n#1.5: 50% off?/0.thumbnail.bmp" << QSize() << QSize(60, 20);
        // Asks for "drawn.bmp", while the files are called "drawn" and "drawn.thumbnail.bmp".
        QTest::newRow("thumbnail without preview") << "drawn.bmp" << QSize() << QSize(60, 20);
        // The file holds the same good preview as the job above, yet nothing may be shown for this
        // name.
        QTest::newRow("no picture") << "job.page" << QSize() << QSize();
        QTest::newRow("no preview") << "none" << QSize() << QSize();
        QTest::newRow("broken preview") << "broken" << QSize() << QSize();
        QTest::newRow("no file") << "missing" << QSize() << QSize();
    }
    void PagesShowFiles() {
        QFETCH(QString, file);
        QFETCH(QSize, wanted);
        QFETCH(QSize, shown);
        QQmlEngine engine;
        // The engine takes ownership of the provider, so it is not deleted here.
        engine.addImageProvider("KQPreviewImageProvider", new KQPreviewImageProvider);
        QQmlComponent page(&engine);
        page.setData("import QtQuick\nImage {}", QUrl());
        // An Image loads at once unless told to be asynchronous, so its size can be read without
        // waiting.
        const std::unique_ptr<QObject> image(page.createWithInitialProperties(
            {{"sourceSize", wanted}, {"source", "image://KQPreviewImageProvider/" + root + file}}));
        QVERIFY(image);
        // A default QSize is -1 by -1 and so not valid, whereas an Image without a picture reports
        // 0 by 0.
        QCOMPARE(QSize(image->property("implicitWidth").toInt(),
                       image->property("implicitHeight").toInt()),
                 shown.isValid() ? shown : QSize(0, 0));
    }
};

ZEKO_TEST_MAIN(QGuiApplication, PreviewImageTest)
#include "PreviewImageTest.moc"
