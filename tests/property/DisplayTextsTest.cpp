#include "property/DisplayTexts.h"
#include "support/TestMain.h"

/// The texts come from a generated table that is searched as a sorted one.
class DisplayTextsTest : public QObject {
    Q_OBJECT

private slots:
    void EveryNameIsFound() {
        for (const auto &[identifier, text] : nameDisplayTexts)
            QCOMPARE(DisplayTextOfName(identifier), text);
        for (const auto &[identifier, text] : groupDisplayTexts)
            QCOMPARE(DisplayTextOfGroup(identifier), text);
        QCOMPARE(DisplayTextOfName("DotsPerInch"), std::string_view("Dots Per Inch"));
        // It stands in no table of names.
        QCOMPARE(DisplayTextOfName("663D4F72-E796-48DE-80DB-EE560E89B574"),
                 std::string_view("Calibrate Printhead To Inboard Gap Sensor Distance"));
        QCOMPARE(DisplayTextOfName("No such name"), std::string_view("No such name"));
    }
};

ZEKO_TEST_MAIN(QCoreApplication, DisplayTextsTest)
#include "DisplayTextsTest.moc"
