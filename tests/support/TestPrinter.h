#pragma once

#include "core/platform/TaskQueue.h"
#include "engine/PlatformStrings.h"
#include "host/screen/PrinterErrors.h"
#include "property/ExternalAppProperty.h"
#include "simulator/PropertyData.h"
#include "support/AllFacades.h"
#include "support/NotingClient.h"
#include "support/TestFiles.h"
#include "support/TestRadio.h"

#include <QLocalServer>
#include <QLocalSocket>
#include <QtTest>

/// "Printer" in page tests: plays the printer behind the application's own models and facades. A
/// property is named "FirmwareDriver/General/FeedLabel", one of the application "/AppGeneral/…".
class TestPrinter : public QObject {
    Q_OBJECT
    /// What the next scan for Wi-Fi networks finds (TestRadio.h).
    Q_PROPERTY(QVariantList networks READ Networks WRITE SetNetworks)

public:
    explicit TestPrinter(AllFacades &facades)
        : facades(facades), manager(facades.Manager()),
          client(std::make_shared<NotingClient>(manager)), radio(TestRadio::Create(client)) {
        facades.Connect(client);
        AddPrinterErrors(manager, facades.Messages());
        std::deque<std::shared_ptr<Property>> properties;
        manager->GetAllProperties(properties);
        for (const auto &property : properties)
            atStart.emplace_back(property, property->ToString());
        const auto path = QString::fromStdWString(PlatformStrings::ComponentPaths::JobHandler);
        if (!QDir().mkpath(QFileInfo(path).path()) || !jobHandler.listen(path))
            qFatal("no job handler");
    }

    QVariantList Networks() const { return radio->networks; }
    void SetNetworks(const QVariantList &networks) { radio->networks = networks; }

    /// The value of a property, or what was sent last to one that no model holds.
    Q_INVOKABLE QVariant get(const QString &path) const {
        const auto property = Find(path);
        return property ? Value(*property) : sent(path);
    }

    /// What was sent last without being held.
    Q_INVOKABLE QVariant sent(const QString &path) const {
        const QVariant text = client->Sent(path);
        const QStringList words = path.split('/');
        const auto *row = std::find_if(
            propertyRows, propertyRows + propertyRowCount, [&words](const TableRow &row) {
                return words == QStringList{row.component, row.group, row.name};
            });
        return text.isNull() || row == propertyRows + propertyRowCount
                   ? text
                   : Value(text.toString(), row->type);
    }

    Q_INVOKABLE void set(const QString &path, const QVariant &value) const {
        const auto property = Find(path);
        if (!property || !property->SetValueFromString(value.toString().toStdString()))
            qWarning() << "The printer does not take" << value << "for" << path; // fails the test
    }

    /// Makes a file, its folder too, and gives its path outside the printer: "/Store/fonts/a.ttf".
    Q_INVOKABLE QString write(const QString &path, const QString &text) const {
        const QString fullPath = InRoot(path);
        Write(fullPath, text.toUtf8());
        return fullPath;
    }

    /// The spooler has one job of so many labels; none: its job has ended.
    Q_INVOKABLE void spool(int labels) const {
        QVariantHash job;
        for (const char *name :
             {"CurrentPrintJobSourcePath", "PrintJobCollatedPrinting", "PrintJobExternalId",
              "PrintJobHasRfidOperations", "PrintJobLabelSizeXDots", "PrintJobLabelSizeYDots",
              "PrintJobMaterialName", "PrintJobNumOfCopies", "PrintJobNumOfOriginalPages",
              "PrintJobPrintSidesOption", "PrintJobQueuePosition", "PrintJobSource", "PrintJobTime",
              "PrintJobType", "StoredPrintJobInternalPath"})
            job[name] = "";
        job["PrintJobName"] = "job";
        job["PrintJobPath"] = QFileInfo(write("/JobStore/job/MetaData.json", "{}")).path();
        job["DisablePrintJobMaterialNameMatch"] = true;
        job["ExternalPrintJobPages"] = labels;
        job["ExternalPrintJobStatus"] = labels > 0 ? "Printing" : "Print Complete";
        client->SetJob(job);
        set("PrintSpooler/General/TotalJobsQueued", labels > 0 ? 1 : 0);
    }

    /// The text of the print file that came first since the last call; empty without one.
    Q_INVOKABLE QString takePrintFile() {
        if (!jobHandler.hasPendingConnections() && !jobHandler.waitForNewConnection(0))
            return {};
        const std::unique_ptr<QLocalSocket> sender(jobHandler.nextPendingConnection());
        while (sender->waitForReadyRead(1000)) {
        }
        return QString::fromUtf8(sender->readAll());
    }

    /// All is as when the printer was connected.
    Q_INVOKABLE void reset() const {
        // A model may copy one value to another, also on its queue.
        for (int pass = 0; pass < 2; ++pass) {
            if (!QTest::qWaitFor([] { return TaskQueue::Busy() == 0; }))
                qWarning("A model is still at work.");
            for (const auto &[property, text] : atStart)
                if (property->ToString() != text)
                    property->SetValueFromString(text);
        }
        client->Forget();
        facades.Facade("KQLanguageSupport")->setProperty("currentLanguageIndex", 0);
    }

private:
    /// The application's stand-in for the printer's property.
    std::shared_ptr<Property> Find(const QString &path) const {
        const QStringList words = path.split('/');
        const std::string name = words.value(2).toStdString();
        return manager->GetProperty(
            words[0].isEmpty() ? name : GenerateEmulatingProperty(words[0].toStdString(), name),
            words.value(1).toStdString());
    }

    static QVariant Value(const Property &property) {
        return Value(QString::fromStdString(property.ToString()),
                     dynamic_cast<const BoolProperty *>(&property)     ? "bool"
                     : dynamic_cast<const StringProperty *>(&property) ? "string"
                                                                       : "");
    }

    /// By the type that properties.tsv names.
    static QVariant Value(const QString &text, const QString &type) {
        if (type == "bool" || type == "trigger")
            return text == "true";
        return type == "string" ? QVariant(text) : text.toDouble();
    }

    AllFacades &facades;
    const std::shared_ptr<PropertyManager> manager;
    const std::shared_ptr<NotingClient> client;
    const std::shared_ptr<TestRadio> radio;
    QLocalServer jobHandler;
    std::vector<std::pair<std::shared_ptr<Property>, std::string>> atStart;
};
