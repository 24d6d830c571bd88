/*
 * Checks how PerfCutDepth turns a depth into a quad count within the printer's range, and back.
 * The range is divided into 13 steps, and a depth beyond them is held at the maximum.
 */
#include "accessories/PerfCutDepth.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

class PerfCutDepthTest : public QObject {
    Q_OBJECT

private slots:
    void DepthsDivideRange_data() {
        QTest::addColumn<unsigned>("least");
        QTest::addColumn<unsigned>("most");
        QTest::addColumn<unsigned>("depth");
        QTest::addColumn<unsigned>("quads");
        QTest::addColumn<unsigned>("shown");
        QTest::newRow("least") << 230u << 282u << 0u << 230u << 0u;
        // A step is (282 - 230) / 13 = 4, so depth 8 gives 230 + 32 = 262. In the next row a step
        // is about 7.69, and depth 1 comes out as 208.
        QTest::newRow("usual") << 230u << 282u << 8u << 262u << 8u;
        QTest::newRow("between quads") << 200u << 300u << 1u << 208u << 1u;
        QTest::newRow("too deep") << 230u << 282u << 20u << 282u << 13u;
        QTest::newRow("no range") << 250u << 250u << 5u << 250u << 0u;
    }
    void DepthsDivideRange() {
        QFETCH(unsigned, least);
        QFETCH(unsigned, most);
        QFETCH(unsigned, depth);
        QFETCH(unsigned, quads);
        QFETCH(unsigned, shown);
        const auto manager = TestApplication::MakeManager();
        // Shares the manager with the object below, so limits set here are those that cut works
        // with.
        const PerfCutDepth range(manager, nullptr);
        range.quadCountMin->SetValue(least);
        range.quadCountMax->SetValue(most);

        PerfCutDepth cut(manager, nullptr);
        cut.SetDepth(depth);
        QCOMPARE(cut.quadCount->GetValue(), quads);
        QCOMPARE(cut.DepthOf(quads), shown);
        // A count below the minimum must give 0; a plain unsigned subtraction would wrap to a huge
        // number.
        QCOMPARE(cut.DepthOf(least - 1), 0u);
    }
};

ZEKO_TEST_MAIN(QCoreApplication, PerfCutDepthTest)
#include "PerfCutDepthTest.moc"
