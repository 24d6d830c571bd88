/*
 * Reads the QML files for uses of the form facade.member and looks the member up in the facade's
 * meta object, without running a page. The data function makes one row per distinct use, and the
 * test asks whether the member exists and, if it is assigned to, whether it can be written.
 */
#include "jobs/manual/KQManualPrintManager.h"
#include "support/AllFacades.h"
#include "support/Folders.h"
#include "support/TestMain.h"

#include <QDirIterator>

/// The linter knows no facades, so a misspelt member would only show when its page runs.
class FacadeMembersTest : public QObject {
    Q_OBJECT

    static bool Has(const QMetaObject &meta, const QString &member, bool isWritten) {
        // An unknown name gives index -1 and with it an invalid property, for which isValid() and
        // isWritable() are false.
        const QMetaProperty property = meta.property(meta.indexOfProperty(qPrintable(member)));
        bool isMethod = false;
        // Signals and slots are among these methods, inherited ones included.
        for (int i = 0; i < meta.methodCount(); ++i)
            isMethod |= meta.method(i).name() == member.toUtf8();
        return isWritten ? property.isWritable() : property.isValid() || isMethod;
    }

private slots:
    // Runs before the data function, which needs the facades to tell their names from others.
    void initTestCase() { facades = std::make_unique<AllFacades>(); }

    void PagesUseWhatFacadesHave_data() {
        QTest::addColumn<QString>("facade");
        QTest::addColumn<QString>("member");
        QTest::addColumn<bool>("isWritten");

        // The third group takes an assignment but not a comparison: "KQA.b = 1" captures it,
        // "KQA.b == 1" does not.
        static const QRegularExpression use(R"(\b(KQ\w+)\.(\w+)(\s*=(?!=))?)");
        QSet<QString> seen;
        for (const char *pages : {"host", "src/settings/qml"}) {
            QDirIterator files(InProject(pages), {"*.qml"}, QDir::Files,
                               QDirIterator::Subdirectories);
            while (files.hasNext()) {
                auto uses = use.globalMatch(QString::fromUtf8(Read(files.next())));
                while (uses.hasNext()) {
                    const auto match = uses.next();
                    // The whole match is the key, so reading and assigning one member make two
                    // rows.
                    if (!facades->Facade(match.captured(1)) || seen.contains(match.captured(0)))
                        continue;
                    seen += match.captured(0);
                    QTest::addRow("%s in %s", qPrintable(match.captured(0)),
                                  qPrintable(files.fileName()))
                        << match.captured(1) << match.captured(2) << match.hasCaptured(3);
                }
            }
        }
    }

    void PagesUseWhatFacadesHave() {
        QFETCH(QString, facade);
        QFETCH(QString, member);
        QFETCH(bool, isWritten);
        // The printer without a spooler has another facade of this name.
        QVERIFY(Has(*facades->Facade(facade)->metaObject(), member, isWritten) ||
                (facade == "KQManualPrintManager" &&
                 Has(KQManualPrintManager::staticMetaObject, member, isWritten)));
    }

private:
    std::unique_ptr<AllFacades> facades;
};

ZEKO_TEST_MAIN(QGuiApplication, FacadeMembersTest)
#include "FacadeMembersTest.moc"
