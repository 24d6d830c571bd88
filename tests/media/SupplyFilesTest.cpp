/*
 * Writes small supply files and compares what three readers make of them. Each test builds its
 * bytes in memory, Write puts them under a single path below ZEKO_ROOT, and a reader is
 * constructed from that path. Several tests run over tables of rows that put sound and damaged
 * input side by side, each with the verdict expected for it. As the path is shared, a later Write
 * replaces the earlier content, and the reload test depends on that.
 */
#include "media/JFileReader.h"
#include "media/WFileReader.h"
#include "media/WJJsonReader.h"
#include "support/TestMain.h"

#include <QtEndian>

/// Files of supply data, as people bring them on a USB stick.
class SupplyFilesTest : public QObject {
    Q_OBJECT

    static std::wstring Write(const QByteArray &bytes) {
        const QString path = qEnvironmentVariable("ZEKO_ROOT") + "/supplies";
        QFile file(path);
        // QVERIFY returns without a value on failure, which Write cannot do, so it sits in a
        // lambda of its own. A failed write marks the test as failed, yet the path is still
        // returned. The file is closed on leaving the function, before the caller's reader opens
        // it.
        [&] { QVERIFY(file.open(QFile::WriteOnly) && file.write(bytes) == bytes.size()); }();
        return path.toStdWString();
    }

    // Lays the numbers out low byte first whatever the host's own order, four bytes each: 7
    // becomes 07 00 00 00, and six words make 24 bytes.
    static QByteArray Words(const QList<quint32> &words) {
        QByteArray bytes(words.size() * 4, '\0');
        qToLittleEndian<quint32>(words.data(), words.size(), bytes.data());
        return bytes;
    }

private slots:
    void ReadsEnergies() {
        const JFileReader reader(Write("Data-Revision,7\r\n"
                                       "Format-Revision,2\r\n"
                                       "Number-of-Ribbons,3\r\n"
                                       "J-Number,Revision,PrimaryRibbon,1:255:0:0,2:0:0:255,"
                                       "2:0:255:0\r\n"
                                       "ABC,3,1:255:0:0,120,140,160\r\n"));
        QVERIFY(reader.ReadSuccess());
        QCOMPARE(reader.DataRevision(), 7u);
        QCOMPARE(reader.FormatRevision(), 2u);
        QCOMPARE(reader.EnergyTable().size(), 1u);
        const EnergyTableRow &row = reader.EnergyTable().front();
        // The reader puts a hyphen before the J-Number, so the ABC of the file is found as -ABC.
        QCOMPARE(row.jNumber, std::string("-ABC"));
        QCOMPARE(row.revision, 3u);
        QCOMPARE(row.primaryRibbon, (RibbonSeriesColor{1, 0xFF0000}));
        QCOMPARE(row.energies, (std::vector<unsigned>{120, 140, 160}));

        // Returns the verdict and the column together, because a lookup that fails also writes a
        // column.
        const auto columnOf = [&](unsigned series, unsigned color) {
            unsigned column = 0;
            const bool found = reader.GetRibbonIndexTable().GetRibbonIndex(series, color, column);
            return std::pair(found, column);
        };
        // The titles give column 0 to series 1 red, 1 to series 2 blue and 2 to series 2 green. An
        // exact match gives 2. A colour unknown in series 2 falls back to the first column of that
        // series, 1, and counts as found. The unknown series 5 fails with 3, the number of
        // columns.
        QCOMPARE(columnOf(2, 0x00FF00), std::pair(true, 2u));
        QCOMPARE(columnOf(2, 0x123456), std::pair(true, 1u));
        QCOMPARE(columnOf(5, 0x00FF00), std::pair(false, 3u));
    }

    void RefusesDamagedEnergies_data() {
        QTest::addColumn<QByteArray>("text");
        QTest::addColumn<bool>("accepted");

        const QByteArray titles = "J-Number,Revision,PrimaryRibbon,";
        const QByteArray lines = titles + "1:255:0:0,2:0:0:255\r\nABC,3,1:255:0:0,120,140\r\n";
        QTest::newRow("sound") << "Number-of-Ribbons,2\r\n" + lines << true;
        QTest::newRow("no materials") << "Number-of-Ribbons,1\r\n" + titles + "1:255:0:0\r\n"
                                      << true;
        // Without a count line there are no ribbons: the titles end in a bare comma and the row
        // has no energies.
        QTest::newRow("no ribbons") << titles + "\r\nABC,3,1:255:0:0\r\n" << true;
        QTest::newRow("other titles")
            << QByteArray("Revision,J-Number,PrimaryRibbon,\r\n") << false;
        QTest::newRow("cut in the titles") << titles << false;
        // Chopping three bytes takes the line end and the last 0, so 140 turns into 14. That still
        // reads as a number, and only the absent line end gives the cut away.
        QTest::newRow("cut in a number") << "Number-of-Ribbons,2\r\n" + lines.chopped(3) << false;
        QTest::newRow("too few ribbons") << "Number-of-Ribbons,1\r\n" + lines << false;
        QTest::newRow("too many ribbons") << "Number-of-Ribbons,3\r\n" + lines << false;
        // 4294967295 is the largest 32-bit number, so adding even one fixed column to it would
        // wrap to 0.
        QTest::newRow("endless ribbons") << "Number-of-Ribbons,4294967295\r\n" + lines << false;
        // The zero is added as a QByteArray of length 1, since a zero in a plain literal would end
        // the text and lose what follows.
        QTest::newRow("zero inside")
            << "Number-of-Ribbons,2\r\n" + lines + QByteArray(1, '\0') + "DEF" << false;
        QTest::newRow("empty") << QByteArray() << false;
    }
    void RefusesDamagedEnergies() {
        QFETCH(QByteArray, text);
        QFETCH(bool, accepted);
        QCOMPARE(JFileReader(Write(text)).ReadSuccess(), accepted);
    }

    void ReadsMedia_data() {
        QTest::addColumn<QByteArray>("bytes");
        QTest::addColumn<bool>("accepted");
        QTest::addColumn<QList<quint32>>("media");

        const QByteArray ribbon(12, 'r');
        const QList<quint32> none;
        // Data revision, format, start of the media, columns, ribbons, areas
        QTest::newRow("rows") << Words({7, 1, 40, 3, 1, 0}) + ribbon + "gap " +
                                     Words({1, 2, 3, 4, 5, 6}) + "xx"
                              << true << QList<quint32>{1, 2, 3, 4, 5, 6};
        // In the row above, 24 bytes of header, 12 of ribbon and 4 of gap lead to the start at 40,
        // and the two bytes after the six words are dropped. Here 36 is also the length of the
        // file: a start exactly at the end is allowed and means no media.
        QTest::newRow("no rows") << Words({7, 1, 36, 3, 1, 0}) + ribbon << true << none;
        QTest::newRow("other format") << Words({7, 2, 36, 3, 1, 0}) + ribbon << false << none;
        QTest::newRow("no columns") << Words({7, 1, 24, 0, 0, 0, 1}) << false << none;
        // One word cannot fill a row this wide, so the media are empty and the file is accepted,
        // whereas zero columns are refused.
        QTest::newRow("endless columns") << Words({7, 1, 24, 0xFFFFFFFF, 0, 0, 1}) << true << none;
        QTest::newRow("starts behind the end") << Words({7, 1, 25, 1, 0, 0}) << false << none;
        QTest::newRow("cut ribbons") << Words({7, 1, 24, 1, 2, 0}) + ribbon << false << none;
        // 12 times 4294967295 plus the 24 of the header wraps to 12 in 32 bits, so in such a sum
        // the ribbons would seem to fit into the 36 bytes of the file.
        QTest::newRow("endless ribbons")
            << Words({7, 1, 24, 1, 0xFFFFFFFF, 0}) + ribbon << false << none;
    }
    void ReadsMedia() {
        QFETCH(QByteArray, bytes);
        QFETCH(bool, accepted);
        QFETCH(QList<quint32>, media);
        const WFileReader reader(Write(bytes));
        QCOMPARE(reader.ReadSuccess(), accepted);
        QCOMPARE(reader.DataRevision(), 7u);
        QCOMPARE(reader.MediaData(), std::vector(media.begin(), media.end()));
        // Division by 3 suits every row: those with media have three columns, and without media
        // the result is 0 whatever the columns.
        QCOMPARE(reader.MediaCount(), accepted ? unsigned(media.size()) / 3 : 0);
        QVERIFY(!WFileReader(Write(bytes.first(20))).ReadSuccess());
    }

    void ReadsWhatPrintsOnMaterial_data() {
        QTest::addColumn<unsigned>("format");
        QTest::addColumn<QByteArray>("material");
        QTest::addColumn<unsigned>("ribbons");
        QTest::addColumn<QStringList>("inks");
        QTest::addColumn<bool>("directThermal");

        const QByteArray ribbon = R"("ribbon": [{"rNumber": 4, "panels": [{"printEnergy": 50}]}])";
        const QByteArray inks = R"("ink": [{"cartridges": [{"iNumber": 12}, {"iNumber": 7}]}, {}])";
        const QByteArray heat = R"("directThermal": {"printEnergy": 60})";
        const QStringList keys{"12-7", "generic"};
        // A material keeps one way of printing: ribbons rule out inks, and inks rule out heat.
        // Format 3 ignores the ribbons, so the last row falls through to the inks.
        QTest::newRow("ribbons first")
            << 2u << ribbon + "," + inks + "," + heat << 1u << QStringList() << false;
        QTest::newRow("then inks") << 2u << inks + "," + heat << 0u << keys << false;
        QTest::newRow("then heat") << 2u << heat << 0u << QStringList() << true;
        QTest::newRow("format without ribbons") << 3u << ribbon + "," + inks << 0u << keys << false;
    }
    void ReadsWhatPrintsOnMaterial() {
        QFETCH(unsigned, format);
        QFETCH(QByteArray, material);
        QFETCH(unsigned, ribbons);
        QFETCH(QStringList, inks);
        QFETCH(bool, directThermal);
        // Both entries carry wNumber 5. The first is kept and the second dropped whole, which is
        // why cutSpeed stays empty below.
        const WJJsonReader reader(Write(R"({"header": {"formatRevision": )" +
                                        QByteArray::number(format) +
                                        R"(}, "substrateWNumber": [{"wNumber": 5, )" + material +
                                        R"(}, {"wNumber": 5, "cutSpeed": 1}]})"),
                                  WJJsonReader::Everything);
        QCOMPARE(reader.GetSubstratesByWNumber().size(), 1u);
        const WJ::SubstrateWNumber &substrate = reader.GetSubstratesByWNumber().at(5);
        QCOMPARE(substrate.ribbons.size(), ribbons);
        QCOMPARE(substrate.directThermal.has_value(), directThermal);
        QCOMPARE(substrate.printheadPressure, 80);
        QVERIFY(!substrate.cutSpeed);
        QStringList found;
        for (const auto &[key, ink] : substrate.inks)
            found += QString::fromStdString(key);
        QCOMPARE(found, inks);
    }

    void ReadsSettingsOfSupplies() {
        const WJJsonReader reader(Write(R"({
            "substrateDefaults": {"ink": [{"settings": [
                {"printMode": "draft", "passCount": 4}, {"printMode": "draft"}, {"passCount": 1}]}]},
            "substrateWNumber": [{"wNumber": 5, "printheadPressure": 60, "canXYCut": false,
                "areaRotation": [90, 0],
                "rfidConfig": {"EU": [{"txPower": 20}, {"txPower": 30}], "US": 1}}],
            "substrateJNumber": [{"jNumber": "-ABC", "ribbon": [{"printSpeed": 3000}]}],
            "multipanelRibbons": {"panels": [
                {"reportedColor": {"blue": 1}, "sensedColor": {"green": 1}},
                {"reportedColor": {"blue": 1}, "sensedColor": {"red": 1}}]}})"),
                                  WJJsonReader::Everything);
        const auto &settings = reader.GetSubstrateDefaults().at("generic").settings;
        // Three entries give two settings: the second draft is dropped, so passCount stays 4, and
        // the entry without a mode goes under generic. Of the two, only the one that heads the
        // list has firstEntry set.
        QCOMPARE(settings.size(), 2u);
        QCOMPARE(settings.at("draft").passCount, 4);
        QVERIFY(settings.at("draft").firstEntry && !settings.at("generic").firstEntry);

        const WJ::SubstrateWNumber &substrate = reader.GetSubstratesByWNumber().at(5);
        QCOMPARE(substrate.printheadPressure, 60);
        QCOMPARE(substrate.canXYCut, std::optional(false));
        QCOMPARE(substrate.areaRotation, (std::vector{90, 0}));
        // US holds a number where a list is expected and is left out, without harm to EU beside
        // it.
        QCOMPARE(substrate.rfidConfigs.size(), 1u);
        QCOMPARE(substrate.rfidConfigs.at("EU").at(1).txPower, 30u);
        QCOMPARE(reader.GetSubstratesByJNumber().at("-ABC").ribbons.at(0).printSpeed,
                 std::optional(3000u));
        // Both panels report blue 1, which packs to 0x000001. The later one wins, so its red 1,
        // 0x010000, replaces the green 0x000100.
        QCOMPARE(reader.GetMultipanelRibbons(), (std::map<unsigned, unsigned>{{1, 0x10000}}));
    }

    void ReadsAsMuchAsAsked_data() {
        QTest::addColumn<int>("option");
        QTest::addColumn<bool>("loaded");
        QTest::addColumn<unsigned>("version");
        QTest::addColumn<unsigned>("materials");

        QTest::newRow("everything") << 0 << true << 12u << 1u;
        QTest::newRow("header") << 1 << true << 12u << 0u;
        QTest::newRow("nothing") << 2 << false << 0u << 0u;
    }
    void ReadsAsMuchAsAsked() {
        QFETCH(int, option);
        QFETCH(bool, loaded);
        QFETCH(unsigned, version);
        QFETCH(unsigned, materials);
        const std::wstring path =
            Write(R"({"header": {"dataRevision": 12}, "substrateWNumber": [{}]})");
        WJJsonReader reader(path, static_cast<WJJsonReader::ReadOption>(option));
        QCOMPARE(reader.IsLoaded(), loaded);
        QCOMPARE(reader.GetFileVersion(), version);
        QCOMPARE(reader.GetSubstratesByWNumber().size(), materials);

        // A complete header is followed by a million brackets that are never closed. A parser that
        // called itself for each of them would go a million levels deep into the stack.
        Write(R"({"header": {"dataRevision": 13}, "substrateWNumber": )" +
              QByteArray(1'000'000, '['));
        // Reload goes back to the same path and fails there. Nothing of either state may remain,
        // neither the 12 and the material read before nor the 13 from the intact header.
        reader.Reload();
        QVERIFY(!reader.IsLoaded());
        QCOMPARE(reader.GetFileVersion(), 0u);
        QVERIFY(reader.GetSubstratesByWNumber().empty());
    }
};

ZEKO_TEST_MAIN(QCoreApplication, SupplyFilesTest)
#include "SupplyFilesTest.moc"
