#include "support/Folders.h"
#include "support/AllFacades.h"
#include "support/TestMain.h"

#include <QDirIterator>
#include <QQmlContext>
#include <QQmlPropertyMap>

/// The linter knows no facades, so a misspelt member would only show when its page runs.
class FacadeMembersTest : public QObject {
    Q_OBJECT

    static QString Project() {
        return QString(ProjectFolder);
    }

    static QString Read(const QString &path) {
        QFile file(path);
        return file.open(QFile::ReadOnly) ? QString::fromUtf8(file.readAll()) : QString();
    }

    /// Empty when the facade does not exist yet: an empty map stands in for it.
    QObject *Facade(const QString &name) const {
        auto *facade = facades->engine->rootContext()->contextProperty(name).value<QObject *>();
        return qobject_cast<QQmlPropertyMap *>(facade) ? nullptr : facade;
    }

private slots:
    void initTestCase() { facades = std::make_unique<AllFacades>(Project()); }

    void PagesUseWhatFacadesHave_data() {
        QTest::addColumn<QString>("facade");
        QTest::addColumn<QString>("member");
        QTest::addColumn<bool>("isWritten");

        static const QRegularExpression use(R"(\b(KQ\w+)\.(\w+)(\s*=(?!=))?)");
        QSet<QString> seen;
        for (const char *pages : {"/host", "/src/settings/qml"}) {
            QDirIterator files(Project() + pages, {"*.qml"}, QDir::Files,
                               QDirIterator::Subdirectories);
            while (files.hasNext()) {
                auto uses = use.globalMatch(Read(files.next()));
                while (uses.hasNext()) {
                    const auto match = uses.next();
                    if (!Facade(match.captured(1)) || seen.contains(match.captured(0)))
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
        const QMetaObject *meta = Facade(facade)->metaObject();
        const QMetaProperty property = meta->property(meta->indexOfProperty(qPrintable(member)));
        bool isMethod = false;
        for (int i = 0; i < meta->methodCount(); ++i)
            isMethod |= meta->method(i).name() == member.toUtf8();
        QVERIFY(isWritten ? property.isWritable() : property.isValid() || isMethod);
    }

private:
    std::unique_ptr<AllFacades> facades;
};

ZEKO_TEST_MAIN(QGuiApplication, FacadeMembersTest)
#include "FacadeMembersTest.moc"
