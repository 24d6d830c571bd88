/*
 * Feeds fixed values to stateless RFID helpers and compares the results: hexadecimal text, the PC
 * word ahead of an EPC, power levels and lists of candidate values. Many inputs sit at or just
 * past a limit, to pin down rounding, wrapping and fallback values.
 */
#include "rfid/RfidEncoderCommon.h"
#include "support/TestMain.h"

using namespace rfid_encoder_common;

class RfidEncoderCommonTest : public QObject {
    Q_OBJECT

    using Bytes = std::vector<unsigned char>;

private slots:
    void HexadecimalTextIsRead() {
        struct Case {
            const char *text;
            std::uint32_t value;
        };
        // Reading stops at the first character that is no hexadecimal digit, so 12G4 gives 0x12,
        // or 18. Too large a number ends at the maximum.
        for (const Case &test : {Case{"", 0}, Case{"xyz", 0}, Case{"0x1a", 26}, Case{"12G4", 18},
                                 Case{"  ff", 255}, Case{"100000000", 4294967295}})
            QCOMPARE(ToUInt32(test.text), test.value);
        QCOMPARE(ToHexString(0), "0");
        QCOMPARE(ToHexString(4294967295), "FFFFFFFF");
    }

    void BytesSurviveAsText() {
        Bytes all(256);
        std::iota(all.begin(), all.end(), 0);
        const std::string text = HexArrayToString(all.data(), 256);
        QVERIFY(text.starts_with("00010203"));
        QVERIFY(HexStringToHexUIntArray(text) == all);
        // Each pair is read by itself: 1G yields 1 and two blanks yield 0. An odd number of digits
        // yields nothing at all.
        QVERIFY(HexStringToHexUIntArray("0a1B1G  ") == (Bytes{0x0a, 0x1b, 1, 0}));
        QVERIFY(HexStringToHexUIntArray("ABC").empty());
        QCOMPARE(ReverseUint32Bytes(0x11223344), 0x44332211u);
    }

    void PcWordCountsWords() {
        struct Case {
            std::int16_t pcWord;
            std::uint32_t length;
            std::uint32_t expected;
        };
        const Bytes epc(63, 0xaa);
        // The top five bits become the EPC length in words of two bytes, rounded up; the lower
        // eleven stay. Five bytes make 3 words, so -1 becomes 0x1fff. At 63 bytes the 32 words no
        // longer fit and the count wraps to 0.
        for (const Case &test : {Case{0x3000, 12, 0x3000}, Case{0x0401, 8, 0x2401},
                                 Case{-1, 5, 0x1fff}, Case{0, 63, 0}, Case{0, 0, 0}}) {
            const Bytes data = PrependPcWordToEpcData(test.pcWord, epc.data(), test.length);
            QCOMPARE(data.size(), test.length + 2);
            QCOMPARE(data[0] << 8 | data[1], test.expected);
        }
    }

    void PowersCountDown() {
        struct Case {
            int power, level;
        };
        // From 1 to 30 the level is 30 minus the power; outside that range the second argument
        // comes back.
        for (const Case &test : {Case{-5, 7}, Case{0, 7}, Case{1, 29}, Case{30, 0}, Case{31, 7}})
            QCOMPARE(CalculateRfPowerLevel(test.power, 7), test.level);
        // One for each full 800, but at least 1.
        QCOMPARE(CalculateMaxPositionTuneLimit(799), 1u);
        QCOMPARE(CalculateMaxPositionTuneLimit(1600), 2u);
        QCOMPARE(CalculateMaxPositionTuneLimit(4294967295), 5368709u);
    }

    void NearestValuesComeFirst() {
        // At each distance the lower neighbour goes first; 7 lies below the minimum and is left
        // out.
        QVERIFY(GenerateRangeAroundValue(10, 3, 8, 255) == (Bytes{10, 9, 11, 8, 12, 13}));
        QVERIFY(GenerateRangeAroundValue(200, 2, 0, 201) == (Bytes{200, 199, 201, 198}));
        QVERIFY(GenerateRangeAroundValue(5, 1, 6, 4).empty());
        // Nothing may wrap round at 0 or 255: each byte occurs once, so removing duplicates
        // changes nothing.
        Bytes all = GenerateRangeAroundValue(5, 255, 0, 255);
        QCOMPARE(all.size(), 256u);
        RemoveDuplicatesKeepOrder(all);
        QCOMPARE(all.size(), 256u);
        Bytes repeated{1, 2, 1, 3, 2};
        RemoveDuplicatesKeepOrder(repeated);
        QVERIFY(repeated == (Bytes{1, 2, 3}));
    }
};

ZEKO_TEST_MAIN(QCoreApplication, RfidEncoderCommonTest)
#include "RfidEncoderCommonTest.moc"
