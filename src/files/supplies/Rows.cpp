/*
 * Lists the models and QML facades of the supply file imports as rows. ImportFacade makes the
 * action of a facade row: with the feature, the facade is added together with a binding to its
 * watcher, which runs on connecting; without it, the facade is added alone. One facade class
 * serves all three imports, so each needs a name of its own.
 */
#include "FeatureNames.h"
#include "Subjects.h"
#include "files/supplies/ImportJsonWJFileWatcher.h"
#include "files/supplies/ImportLabelLibraryFileWatcher.h"
#include "files/supplies/ImportLegacyWJFileWatcher.h"
#include "files/supplies/KQImportWJFilesPlugin.h"

/// It is there on every printer, and shows nothing on those without the feature.
template <typename Watcher>
static auto ImportFacade(const std::string &feature,
                         std::shared_ptr<Watcher> (VOXLPrinter::*watcher)() const,
                         const char *name) {
    // The lambda outlives this call, so it captures by value. The feature's text is copied, but of
    // the name only the pointer is kept, which suits string literals.
    return [=](AppFacades &facades) {
        if (Features::GetInstance()->Exists(feature))
            Facade<KQImportWJFilesPlugin>(watcher, name)(facades);
        else
            facades.Add(MakeFacade<KQImportWJFilesPlugin>(), name);
    };
}

Subject SupplyFiles() {
    using namespace FeatureNames;
    using Printer = VOXLPrinter;
    // The label library watcher depends on the same feature as the binding of its facade. The two
    // conditions have to stay alike, or the binding would ask for a watcher whose row was left
    // out.
    return {
        .models =
            {
                {ModelStep::WJFileWatcher, Always, MakeWatcher(&PrinterModels::wjFileWatcher)},
                {ModelStep::JsonWJFileWatcher, Always,
                 MakeWatcher(&PrinterModels::jsonWJFileWatcher)},
                {ModelStep::LabelLibraryFileWatcher, importLabelLibraryFiles,
                 MakeWatcher(&PrinterModels::labelLibraryFileWatcher)},
            },
        .facades =
            {
                {FacadeStep::ImportWJFiles, Always,
                 ImportFacade(importWandJfiles, &Printer::GetWJFileWatcher,
                              "KQImportWJFilesPlugin")},
                {FacadeStep::ImportJsonWJFiles, Always,
                 ImportFacade(importJsonWJfiles, &Printer::GetJsonWJFileWatcher,
                              "KQImportJsonWJFilesPlugin")},
                {FacadeStep::ImportLabelLibraryFiles, Always,
                 ImportFacade(importLabelLibraryFiles, &Printer::GetLabelLibraryFileWatcher,
                              "KQImportLabelLibraryFilesPlugin")},
            },
    };
}
