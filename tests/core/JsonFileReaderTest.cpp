/*
 * Checks the JSON reader: which texts it parses, what its getters return for members of another
 * kind, and how reloading and schema checks behave. Most tests build a reader from text in memory,
 * while those for reloading and schemas write files below the test root. Getters answer with
 * defaults instead of failing, whereas the ones for objects move content out of the document, so
 * the order of calls matters there.
 */
#include "core/platform/RapidJsonFileReader.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

class JsonFileReaderTest : public QObject {
    Q_OBJECT

    static ZekoJsonFileReader Reader(const char *text) {
        return ZekoJsonFileReader(text, static_cast<unsigned>(std::strlen(text)));
    }

private slots:
    void Parses_data() {
        QTest::addColumn<QByteArray>("text");
        QTest::addColumn<bool>("valid");

        QTest::newRow("object") << QByteArray("{}") << true;
        QTest::newRow("byte-order mark") << QByteArray("\xEF\xBB\xBF{}") << true;
        QTest::newRow("empty") << QByteArray() << false;
        QTest::newRow("two roots") << QByteArray("{}{}") << false;
        // A million open arrays must end in a parse error and not use up the stack.
        QTest::newRow("deep") << QByteArray(1'000'000, '[') << false;
    }

    void Parses() {
        QFETCH(QByteArray, text);
        QFETCH(bool, valid);
        ZekoJsonFileReader reader(text.constData(), static_cast<unsigned>(text.size()));
        QCOMPARE(reader.HasParseError(), !valid);
        // After a failed first parse the document is null, so there is no half-read content to
        // find.
        QCOMPARE(reader.GetJsonDocument().IsNull(), !valid);
    }

    void MembersOfAnotherKindReadAsDefault() {
        auto reader = Reader(R"({"yes":true,"text":"true","one":1,"minus":-1,"half":0.5,
                                 "big":4294967295,"list":[1,"a",-1],"none":[]})");
        auto &root = reader.GetJsonDocument();
        QCOMPARE(reader.GetBool(root, "yes"), true);
        QCOMPARE(reader.GetBool(root, "text"), false);
        // Nothing is converted: the number 1 is not true, and neither is the text "true".
        QCOMPARE(reader.GetBool(root, "one"), false);
        QCOMPARE(reader.GetInt(root, "minus"), -1);
        // A negative number does not fit an unsigned type and reads as 0, while 4294967295, the
        // largest 32-bit value, comes through whole.
        QCOMPARE(reader.GetUInt(root, "minus"), 0u);
        QCOMPARE(reader.GetUInt(root, "big"), 4294967295u);
        QCOMPARE(reader.GetNumber(root, "half"), 0.5);
        QCOMPARE(reader.GetNumber(root, "one"), 1.0);
        QCOMPARE(reader.GetString(root, "text"), std::string("true"));
        QCOMPARE(reader.GetString(root, "one"), std::string());
        // Asking for a member of something that is not an object gives the default too.
        QCOMPARE(reader.GetString(root["text"], "inside"), std::string());
        // An element of the wrong kind keeps its place as a default, so positions still match the
        // file: 1, "a", -1 reads as 1, 0, 0.
        QCOMPARE(reader.ReadUIntArray(root, "list"), (std::vector<unsigned>{1, 0, 0}));
        QCOMPARE(reader.ReadStringArray(root, "list"), (std::vector<std::string>{"", "a", ""}));
        QVERIFY(reader.ReadIntArray(root, "none").empty());
        QVERIFY(reader.ReadIntArray(root, "one").empty());
        QVERIFY(reader.ReadIntArray(root, "missing").empty());
    }

    void ObjectsAreTakenOut() {
        auto reader = Reader(R"({"object":{"a":1},"list":[{"b":2}]})");
        auto &root = reader.GetJsonDocument();
        // The object is moved out and not copied, so a second call finds null in its place.
        QCOMPARE(reader.GetInt(reader.GetJsonObject(root, "object"), "a"), 1);
        QVERIFY(reader.GetJsonObject(root, "object").IsNull());
        QCOMPARE(reader.GetInt(reader.ReadJsonObjectArray(root, "list").at(0), "b"), 2);
        // After the first call the list still has its element, but as an empty object.
        QVERIFY(reader.ReadJsonObjectArray(root, "list").at(0).ObjectEmpty());
    }

    void FailedReloadKeepsContent() {
        const QString path = InRoot("/file.json");
        Write(path, R"({"a":1})");
        ZekoJsonFileReader reader(path.toStdString());
        QVERIFY(!reader.HasParseError());
        Write(path, R"({"a":)");
        // A failed reload sets the error flag but leaves the old document, so callers that need
        // fresh data must look at the result.
        QVERIFY(!reader.Reload());
        QVERIFY(reader.HasParseError());
        QCOMPARE(reader.GetInt(reader.GetJsonDocument(), "a"), 1);
        QVERIFY(QFile::remove(path));
        QVERIFY(!reader.Reload());
    }

    void Schema() {
        const QString path = InRoot("/schema.json");
        const std::string schema = path.toStdString();
        const auto reader = Reader(R"({"a":1})");
        // A schema file that does not exist counts as not met.
        QVERIFY(!reader.IsValidAgainstSchema(schema));
        Write(path, R"({"required":["a"]})");
        QVERIFY(reader.IsValidAgainstSchema(schema));
        // The same reader gives another answer after the file has changed, so the schema is read
        // at each call.
        Write(path, R"({"required":["b"]})");
        QVERIFY(!reader.IsValidAgainstSchema(schema));
    }
};

ZEKO_TEST_MAIN(QCoreApplication, JsonFileReaderTest)
#include "JsonFileReaderTest.moc"
