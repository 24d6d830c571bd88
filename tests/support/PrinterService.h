#pragma once

#include "simulator/ServiceClient.h"
#include "support/ChildProcess.h"
#include "support/Folders.h"
#include "support/TestFiles.h"

#include <QFile>
#include <QProcess>
#include <QStringList>
#include <QTest>

#include <cstdio>

/// The simulated printer, running in the test's own root until the object ends. Its times pass
/// fifty times as fast. A second one in the same test is the same printer, switched on again.
/// Options are those of printer-simulator, such as {"--profile", "basic"}.
class PrinterService {
public:
    explicit PrinterService(const QStringList &options = {}) {
        const QByteArray test = QByteArray(QTest::currentTestFunction()) + QTest::currentDataTag();
        if (std::exchange(lastTest, test) != test)
            QFile::remove(InRoot("/run/state.json"));
        process.setStandardErrorFile(InRoot(LogFile));
        EndWithParent(process);
        process.start(InBuild("bin/printer-simulator"), QStringList{"--pace", "0.02"} + options);
        while (!client.Connect()) {
            process.waitForFinished(2);
            if (process.state() == QProcess::NotRunning)
                qFatal("the simulated printer does not run: %s", Log().constData());
        }
    }

    ~PrinterService() {
        process.terminate();
        process.waitForFinished();
        std::fputs(Log().constData(), stderr);
    }

    /// Null when the printer does not offer the property.
    QString Get(const std::string &component, const std::string &group, const std::string &name) {
        const auto value = client.Get(component, group, name);
        return value ? QString::fromStdString(*value) : QString();
    }

    std::map<std::string, std::string> GetAll() { return client.GetAll(); }

    /// False when the printer refuses the value.
    bool Set(const std::string &component, const std::string &group, const std::string &name,
             const std::string &value) {
        return client.Set(component, group, name, value);
    }

    bool WaitFor(const std::string &component, const std::string &group, const std::string &name,
                 const std::string &value) {
        return client.WaitFor(component, group, name, value, std::chrono::seconds(5));
    }

    /// How a command ends from now on: "success", "refusal" or "silence".
    bool SetOutcome(const std::string &component, const std::string &group, const std::string &name,
                    const std::string &outcome) {
        return client.Set("Simulator", "Outcome", component + "/" + group + "/" + name, outcome);
    }

    /// Something that people do at the printer, in several steps: Play("new-roll", {"width=2000"}).
    bool Play(const std::string &scene, const std::vector<std::string> &words = {}) {
        return client.Play(scene, words).empty();
    }

    /// What other clients have set, in order: "FirmwareDriver/General/FeedLabel = true".
    QStringList Sets() const {
        QStringList sets;
        for (const QString &line :
             QString(Read(InRoot("/run/sets.log"))).split('\n', Qt::SkipEmptyParts))
            if (line.section(' ', 1, 1) != ClientName)
                sets += line.section(' ', 2);
        return sets;
    }

    /// The values among them that went to one property.
    QStringList Received(const std::string &component, const std::string &group,
                         const std::string &name) const {
        const QString property =
            QString::fromStdString(component + "/" + group + "/" + name + " = ");
        QStringList values;
        for (const QString &set : Sets())
            if (set.startsWith(property))
                values += set.mid(property.size());
        return values;
    }

    /// What the printer has reported: requests that it cannot answer, for instance.
    QByteArray Log() const { return Read(InRoot(LogFile)); }

private:
    static constexpr char ClientName[] = "test", LogFile[] = "/printer.log";
    static inline QByteArray lastTest;

    QProcess process;
    ServiceClient client{ClientName};
};
