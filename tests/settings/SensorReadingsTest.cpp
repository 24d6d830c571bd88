/*
 * Checks that the first column of the sensor file is read as one unsigned number per line, in the
 * order of the file, with unusable lines left out.
 */
#include "settings/KQSensorProfileTest.h"
#include "support/TestFiles.h"
#include "support/TestMain.h"

/// The readings that the printer keeps in a file.
class SensorReadingsTest : public QObject {
    Q_OBJECT

private slots:
    void ReadsFirstColumn_data() {
        QTest::addColumn<QByteArray>("file");
        QTest::addColumn<QVariantList>("points");
        // Leading spaces, a plus sign, a carriage return and a last line without an end are all
        // accepted, so "  345,1\r\n" gives 345.
        QTest::newRow("columns") << QByteArray("12,0\n  345,1\r\n99\r\n+6")
                                 << QVariantList{12u, 345u, 99u, 6u};
        // A negative number wraps around at 32 bits: 4294967296 - 5 = 4294967291.
        QTest::newRow("negative") << QByteArray("-5\n") << QVariantList{4294967291u};
        // A heading, an empty line, a number beyond 32 bits and an empty first column each give no
        // point, which leaves the last 7.
        QTest::newRow("no readings")
            << QByteArray("ADC,Raster\n\n99999999999\n,7\n7") << QVariantList{7u};
        QTest::newRow("empty") << QByteArray() << QVariantList();
    }
    void ReadsFirstColumn() {
        QFETCH(QByteArray, file);
        const QString path = InRoot("/Store/LabelProfileData.csv");
        Write(path, file);
        QTEST(KQSensorProfileTest().getPoints(), "points");
        QVERIFY(QFile::remove(path));
        // A missing file gives an empty list, just as an empty file does.
        QCOMPARE(KQSensorProfileTest().getPoints(), QVariantList());
    }
};

ZEKO_TEST_MAIN(QCoreApplication, SensorReadingsTest)
#include "SensorReadingsTest.moc"
