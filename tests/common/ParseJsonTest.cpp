/*
 * Feeds ParseJson sound and broken texts and checks that it takes just one complete value. Each
 * text is parsed twice into the same document, so the outcome must not depend on what an earlier
 * call left there. A refused text must leave an empty object, which callers can search without
 * asking for its kind first.
 */
#include "common/ParseJson.h"
#include "support/TestMain.h"

class ParseJsonTest : public QObject {
    Q_OBJECT

private slots:
    void OnlySoundTextIsAccepted_data() {
        QTest::addColumn<QByteArray>("text");
        QTest::addColumn<bool>("accepted");

        QTest::newRow("values") << QByteArray(R"({"a":[1,-2,3.5,true,null,"\u00fc"],"b":{}})")
                                << true;
        QTest::newRow("empty") << QByteArray() << false;
        QTest::newRow("cut") << QByteArray(R"({"a":[1,2)") << false;
        QTest::newRow("second value") << QByteArray("{}{}") << false;
        // The explicit length of 5 carries the zero and what follows; as a plain C string the text
        // would end after the first object.
        QTest::newRow("behind a zero") << QByteArray("{}\0{}", 5) << false;
        QTest::newRow("large number") << QByteArray("[1e308]") << true;
        // A double ends near 1.8e308, so 1e308 fits and 2e308 does not.
        QTest::newRow("too large a number") << QByteArray("[2e308]") << false;
        QTest::newRow("deep") << QByteArray(100, '[') + QByteArray(100, ']') << true;
        // The limit lies at 100 nested arrays: the row above just passes, one more is refused.
        QTest::newRow("too deep") << QByteArray(101, '[') + QByteArray(101, ']') << false;
        QTest::newRow("deep enough to end the stack") << QByteArray(50'000'000, '[') << false;
    }

    void OnlySoundTextIsAccepted() {
        QFETCH(QByteArray, text);
        QFETCH(bool, accepted);
        rapidjson::Document document;
        for (int repetition = 0; repetition < 2; ++repetition) {
            QCOMPARE(ParseJson(document, {text.data(), size_t(text.size())}), accepted);
            QVERIFY(accepted || (document.IsObject() && document.ObjectEmpty()));
        }
    }
};

ZEKO_TEST_MAIN(QCoreApplication, ParseJsonTest)
#include "ParseJsonTest.moc"
