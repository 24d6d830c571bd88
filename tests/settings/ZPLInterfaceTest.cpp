/*
 * Creates a ZPLInterface on a running test manager, sets its substrate and label properties and
 * checks the label size that scripts get from them. Values outlive the instance that set them: a
 * later start can find what an earlier one stored, so the size test first brings its properties to
 * known values, and the strip test relies on this to see what the next start makes of them.
 */
#include "settings/ZPLInterface.h"
#include "support/TestApplication.h"
#include "support/TestMain.h"

/// On which size ZPL scripts are laid out. No printer is needed: the application holds its values.
class ZPLInterfaceTest : public QObject {
    Q_OBJECT

    static std::shared_ptr<ZPLInterface> Start() {
        const auto manager = TestApplication::MakeManager();
        manager->StartThread();
        return ZPLInterface::Create(manager, nullptr);
    }

    static QSize ScriptSize(const ZPLInterface &zpl) {
        return {int(zpl.zplLabelWidthMils->GetValue()), int(zpl.zplLabelHeightMils->GetValue())};
    }

private slots:
    void ScriptsFollowTheLabels_data() {
        QTest::addColumn<uint>("mode");
        QTest::addColumn<bool>("isContinuous");
        QTest::addColumn<QSize>("size");
        QTest::newRow("smart") << 2u << false << QSize(3000, 5000);
        // 258 is 256 + 2, so its low byte is that of smart mode, and the same size has to come
        // out.
        QTest::newRow("smart, with higher bits") << 258u << false << QSize(3000, 5000);
        // Width comes from the substrate (3000), height from the entered label (1500) and not from
        // the 5000 of the substrate.
        QTest::newRow("smart and continuous") << 2u << true << QSize(3000, 1500);
        QTest::newRow("manual") << 3u << false << QSize(2000, 1500);
        QTest::newRow("unknown") << 4u << false << QSize(1, 1);
    }
    void ScriptsFollowTheLabels() {
        QFETCH(uint, mode);
        QFETCH(bool, isContinuous);
        const auto zpl = Start();
        zpl->substrateMode->SetValue(1);
        zpl->substrateWidth->SetValue(3000);
        zpl->substrateHeight->SetValue(5000);
        zpl->substrateIsContinuous->SetValue(isContinuous);
        for (const unsigned mils : {1, 1500}) { // an earlier start may have stored the second
            zpl->haldenLabelWidthMils->SetValue(mils + 500);
            zpl->haldenLabelHeightMils->SetValue(mils);
        }
        QCOMPARE(ScriptSize(*zpl), QSize(2000, 1500)); // a new entry holds in every mode
        // With 1 x 1 in place, a size left from the entry above cannot pass for the result of the
        // mode. The unknown mode is expected to leave it so.
        zpl->zplLabelWidthMils->SetValue(1);
        zpl->zplLabelHeightMils->SetValue(1);
        zpl->substrateMode->SetValue(mode);
        QTEST(ScriptSize(*zpl), "size");
    }

    void WhatAStripHasChangedEndsAtTheNextStart() {
        {
            const auto zpl = Start();
            zpl->rotatedForStrip->SetValue(true);
            zpl->dpiBeforeStrip->SetValue(203);
        }
        const auto manager = TestApplication::MakeManager();
        manager->StartThread();
        // It is true before Create runs, so the false below is the work of Create and no default.
        const auto printer = OwnProperty(manager, FirmwareDriver::PrintOperations::RotatePage);
        printer->SetValue(true);
        const auto zpl = ZPLInterface::Create(manager, nullptr);
        QVERIFY(!zpl->rotatePage->GetValue());
        QVERIFY(!zpl->rotatedForStrip->GetValue());
        QCOMPARE(zpl->userEmulatedDpi->GetValue(), 203u);
        QCOMPARE(zpl->dpiBeforeStrip->GetValue(), 0u);
    }
};

ZEKO_TEST_MAIN(QGuiApplication, ZPLInterfaceTest)
#include "ZPLInterfaceTest.moc"
