/*
 * Checks both halves of the void tag: the reading of its JSON request and the picture that is
 * drawn from it. The first tests hand text straight to ReadVoidTagRequest and look at the fields.
 * The last one lets the simulated printer send the request, waits until the model has dealt with
 * it, then unpacks the response and compares the picture with a white one.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/Lz4Text.h"
#include "rfid/RfidVoidTagJsonEncoderInterface.h"
#include "rfid/VoidTagRequest.h"
#include "support/PrinterService.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

#include <QImage>

class RfidVoidTagTest : public QObject {
    Q_OBJECT

private slots:
    void RequestIsRead() {
        const VoidTagRequest request = ReadVoidTagRequest(R"({
            "text": [1, {"positionX1": 10.7, "positionY1": -3, "pointSize": "12", "value": "VO\u0000ID"}],
            "page": [{"height": 300, "width": 600}, {"height": 1e99, "width": "7"}, {"height": "8", "width": 9}],
            "Line": [{"positionX1": 1, "positionY1": 2, "positionX2": 3, "positionY2": 4}]})");
        QCOMPARE(request.texts.size(), 1u);
        QCOMPARE(request.texts[0].positionX1, 10u);
        QCOMPARE(request.texts[0].positionY1, 0u);
        QCOMPARE(request.texts[0].pointSize, 0u);
        QCOMPARE(request.texts[0].value, "VO");
        // The second page raises the height from 300 to the largest 32-bit number, since 1e99 does
        // not fit. Its width is text, so the 600 of the first page stays. The 9 of the third page
        // stands behind a height that is text and is not taken.
        QCOMPARE(request.height, 4294967295);
        QCOMPARE(request.width, 600u);
        // Keys are compared with their case, so "Line" is not "line".
        QVERIFY(request.lines.empty());
    }

    /// Lines behind a broken one are not drawn.
    void LinesAreReadUpToBrokenOne() {
        const std::string line =
            R"({"positionX1": 1, "positionY1": 2, "positionX2": 3, "positionY2": 4})";
        // An object that lacks coordinates ends the reading and leaves the one line before it. A
        // null is passed over, so both whole lines remain. The "]" closes the list too early,
        // which makes the whole text invalid JSON, and nothing is read.
        for (const auto &[second, count] :
             {std::pair(R"({"positionX1": 1})", 1u), std::pair("null", 2u), std::pair("]", 0u)})
            QCOMPARE(ReadVoidTagRequest("{\"line\": [" + line + "," + second + "," + line + "]}")
                         .lines.size(),
                     count);
    }

    void PrinterGetsPicture_data() {
        QTest::addColumn<QString>("request");
        QTest::addColumn<QSize>("size");
        QTest::addColumn<bool>("isBlank");
        const QString page = R"("page": [{"height": 300, "width": 600}])";
        QTest::newRow("line") << "{" + page +
                                     R"(, "line": [{"positionX1": 0, "positionY1": 150,
                                                    "positionX2": 600, "positionY2": 150}]})"
                              << QSize(600, 300) << false;
        QTest::newRow("text") << "{" + page +
                                     R"(, "text": [{"positionX1": 50, "positionY1": 50,
                                                    "pointSize": 20, "value": "VOID"}]})"
                              << QSize(600, 300) << false;
        // A request that cannot be read is still answered, with a white picture of 300 by 300.
        QTest::newRow("broken") << "nonsense" << QSize(300, 300) << true;
        // A page of this size gives no picture. The image is then null with a size of 0 by 0, and
        // the blank one made from that size is null too, so they compare as equal.
        QTest::newRow("huge") << R"({"page": [{"height": 1e9, "width": 1e9}]})" << QSize(0, 0)
                              << true;
    }
    void PrinterGetsPicture() {
        QFETCH(QString, request);
        QFETCH(bool, isBlank);
        const std::string firmware = ComponentIdentifiers::FirmwareDriver;
        const std::string group = PropertyGroups::ImageOperations;
        PrinterService printer({"--profile", "full"});
        const TestApplication application;
        const auto model =
            RfidVoidTagJsonEncoderInterface::Create(application.manager, application.client);
        // The property already holds something, so the answer has to replace it.
        model->bitmapImageResponse->SetValue("older");

        // The raw strings of the rows contain line breaks and indentation. Here simplified() turns
        // each run of them into one space, so the request is a single line.
        QVERIFY(printer.Play("void-tag", {"json=" + request.simplified().toStdString()}));
        // The request is emptied once it has been dealt with, and the response is read after that.
        QVERIFY(printer.WaitFor(firmware, group, PropertyNames::BitmapImageRequest, ""));
        const QString response = printer.Get(firmware, group, PropertyNames::BitmapImageResponse);
        const auto file = Lz4Text::Unpack(response.toStdString(), 1'000'000);
        // QImage takes pictures of different formats as unequal, so both sides are brought to
        // RGB32.
        const QImage picture = QImage::fromData(file.data(), static_cast<int>(file.size()))
                                   .convertToFormat(QImage::Format_RGB32);
        QTEST(picture.size(), "size");
        QImage blank(picture.size(), QImage::Format_RGB32);
        blank.fill(Qt::white);
        // One dot that is not white is enough for the rows with a line or a text to pass. Where
        // and how it is drawn is not compared.
        QCOMPARE(picture == blank, isBlank);
    }
};

ZEKO_TEST_MAIN(QGuiApplication, RfidVoidTagTest)
#include "RfidVoidTagTest.moc"
