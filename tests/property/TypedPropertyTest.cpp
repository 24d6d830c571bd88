/*
 * Checks which texts and byte arrays the number properties accept, how they write themselves out,
 * and when a property tells its callbacks. Properties are built from text by Make, except the
 * trigger, which starts from a bool. Refused input must show in the return value, and a refused
 * text must leave the held value unchanged.
 */
#include "property/NumberProperty.h"
#include "property/StringProperty.h"
#include "property/TriggerProperty.h"
#include "support/TestMain.h"

template <typename P> static std::shared_ptr<P> Make(const std::string &text) {
    return std::make_shared<P>(text, "Name", "Name text", "Group", "Group text");
}

class TypedPropertyTest : public QObject {
    Q_OBJECT

private slots:
    void TextsAreTakenOrRefused_data();
    // Qt Test runs this once for each row made by the function of the same name ending in _data.
    void TextsAreTakenOrRefused();
    void BytesAreTakenOrRefused();
    void OnlyNewValuesAreTold();
};

// Marks rows whose text is refused. No number prints like this, so it cannot be mistaken for an
// expected value.
static const char kept[] = "kept";

void TypedPropertyTest::TextsAreTakenOrRefused_data() {
    QTest::addColumn<QString>("type");
    QTest::addColumn<QString>("text");
    QTest::addColumn<QString>("held");

    // Type, text to set, text read back. 4294967295 still fits uint32, and one more is refused
    // instead of wrapping to 0. Leading zeros stay decimal, as octal 0042 would be 34.
    const char *rows[][3] = {
        {"uint32", "0042", "42"},
        {"uint32", "4294967295", "4294967295"},
        {"uint32", "4294967296", kept},
        {"uint32", "-1", kept},
        {"uint32", "+1", kept},
        {"uint32", " 1", kept},
        {"uint32", "1x", kept},
        {"uint32", "", kept},
        {"int32", "-2147483648", "-2147483648"},
        {"int32", "2147483648", kept},
        {"int32", "+3", kept},
        {"int32", "-", kept},
        {"uint64", "18446744073709551615", "18446744073709551615"},
        {"uint64", "18446744073709551616", kept},
        {"double", "1.5", "1.500000"},
        {"double", "1e400", kept},
        {"double", "inf", kept},
        {"double", "nan", kept},
        {"double", "2 ", kept},
    };
    for (const auto &[type, text, held] : rows)
        QTest::addRow("%s '%s'", type, text) << type << text << held;
}

void TypedPropertyTest::TextsAreTakenOrRefused() {
    QFETCH(QString, type);
    QFETCH(QString, text);
    QFETCH(QString, held);
    std::shared_ptr<Property> property;
    if (type == "uint32")
        property = Make<UInt32Property>("7");
    else if (type == "int32")
        property = Make<Int32Property>("7");
    else if (type == "uint64")
        property = Make<UInt64Property>("7");
    else
        property = Make<DoubleProperty>("7");
    // Taken from the property rather than written as "7", because a double prints six decimals.
    const QString before = QString::fromStdString(property->ToString());

    const bool taken = property->SetValueFromString(text.toStdString());

    QCOMPARE(taken, held != kept);
    QCOMPARE(QString::fromStdString(property->ToString()), taken ? held : before);
}

void TypedPropertyTest::BytesAreTakenOrRefused() {
    const unsigned char bytes[] = {0xfe, 0xff, 0x00, 0x80, 0x01};
    const auto number = Make<Int32Property>("0");
    // The lowest byte comes first and the highest one given carries the sign: fe alone is -2,
    // while fe ff 00 is 65534. Five bytes exceed the four of an int32.
    QVERIFY(number->SetValueFromArray(bytes, 1));
    QCOMPARE(number->GetValue(), -2);
    QVERIFY(number->SetValueFromArray(bytes, 3));
    QCOMPARE(number->GetValue(), 0xfffe);
    QVERIFY(!number->SetValueFromArray(bytes, 5));
    QVERIFY(!number->SetValueFromArray(bytes, 0));

    unsigned char buffer[6] = {9, 9, 9, 9, 9, 9};
    QCOMPARE(number->SaveValueToArray(buffer, 3), -1);
    QCOMPARE(buffer[0], 9);
    // Four bytes are stored and counted, but the two spare ones must be zeroed too, replacing the
    // nines.
    QCOMPARE(number->SaveValueToArray(buffer, 6), 4);
    QCOMPARE(QByteArray(reinterpret_cast<char *>(buffer), 6), QByteArray("\xfe\xff\0\0\0\0", 6));

    const auto real = Make<DoubleProperty>("0.1");
    unsigned char stored[8];
    QCOMPARE(real->SaveValueToArray(stored, 8), 8);
    const auto copy = Make<DoubleProperty>("0");
    QVERIFY(copy->SetValueFromArray(stored, 8));
    QCOMPARE(copy->GetValue(), 0.1);
    // A double needs all eight bytes, unlike the integer above, which accepts fewer.
    QVERIFY(!copy->SetValueFromArray(stored, 7));
}

void TypedPropertyTest::OnlyNewValuesAreTold() {
    std::vector<std::string> told;
    const auto note = [&](const std::shared_ptr<Property> &property) {
        told.push_back(property->ToString());
    };
    const auto text = Make<StringProperty>("a");
    text->AddCallback(note);
    text->SetValue("a");
    text->SetValue("b");
    text->SetValueFromStringNoEvent("c");

    const auto trigger =
        std::make_shared<TriggerProperty>(false, "Name", "Name text", "Group", "Group text");
    trigger->AddCallback(note);
    trigger->SetValue(false);
    trigger->SetValueFromString("true");
    trigger->SetValue(true);

    // The equal "a" and the silent "c" leave no note. Each true given to the trigger is told, but
    // the trigger already reads false in the callback, so the second true counts as well.
    QCOMPARE(told, (std::vector<std::string>{"b", "false", "false"}));
}

ZEKO_TEST_MAIN(QCoreApplication, TypedPropertyTest)
#include "TypedPropertyTest.moc"
