/*
 * Builds a store of print jobs together with its queue, its USB monitor and its lister of job
 * files, without a client or a printer service. The constructor fills the setup and the models
 * piece by piece, makes the store from them and starts the monitor last. Tests put job folders
 * under one of the two store paths and read the result through Names.
 */
#pragma once

#include "core/platform/MSDMonitor.h"
#include "jobs/store/KQStoredPrintJobsManager.h"
#include "property/ReadOnlyAggregateBoolProperty.h"
#include "support/TestApplication.h"
#include "support/TestJobs.h"

/// The job store of a printer that runs nothing else.
class TestJobStore {
public:
    static inline const std::string Internal = "/Store/JobStore";
    // This path leads through the link that PlugIn makes and PullOut removes. Both paths are given
    // without the test's root, which MakeJob puts in front.
    static inline const std::string External = "/media/usb1/JobStore";

    TestJobStore() {
        namespace Print = Application::PrintOperations;
        setup.deleteProgress = OwnProperty(manager, Print::DeleteProgress);
        setup.emulatingPrintJobs = OwnProperty(manager, Print::EmulatingPrintJobs);
        setup.emulatingPrintJobs->SetValue(false);
        setup.newPrintJobReceived = OwnProperty(manager, Print::NewPrintJobReceived);
        setup.importFilesInProgress =
            std::make_shared<ReadOnlyAggregateBoolProperty>(false, "", "", "", "");
        // Takes the progress property, so that one has to be made first.
        setup.deleteHandler =
            TaskQueue::Hold(new PrintJobsDeleteHandler(*setup.threadFactory, setup.deleteProgress));
        models.usbMonitor = MSDMonitor::Create(RootPath(std::wstring(L"/media/usb1")));
        models.printQueue = queue;
        models.storedJobFiles = std::make_shared<PrintJobListerFiles>(manager, setup.deleteHandler);
        // Create is handed nothing but the setup, so its fields and the models above are filled
        // before this call.
        store = models.storedJobs = StoredPrintJobsManager::Create(setup);
        models.usbMonitor->StartThread();
    }

    /// The names of the jobs in their order; those on the USB volume with a "*".
    QStringList Names() const {
        QStringList names;
        // A job "Label" is listed as "Label" from the internal store and as "Label*" from the
        // stick.
        for (const auto &job : store->list->All())
            names += QString::fromStdWString(job->name) + (job->external ? "*" : "");
        return names;
    }

    const std::shared_ptr<PublishingPropertyManager> manager = TestApplication::MakeManager();
    const std::shared_ptr<TestQueue> queue = std::make_shared<TestQueue>(manager, nullptr);
    PrinterModels models;
    ModelSetup setup{models, manager, nullptr, std::make_shared<ThreadFactory>(0), false};
    std::shared_ptr<StoredPrintJobsManager> store;
};
