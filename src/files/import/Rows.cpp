#include "Subjects.h"
#include "files/import/ImportFontWatcher.h"
#include "files/import/ImportPrintJobWatcher.h"
#include "files/import/KQImportGraphicsPlugin.h"

Subject FileImports() {
    using Printer = VOXLPrinter;
    return {
        .models =
            {
                {ModelStep::PrintJobWatcher, Always, MakeWatcher(&PrinterModels::printJobWatcher)},
                {ModelStep::FontWatcher, Always, MakeWatcher(&PrinterModels::fontWatcher)},
                {ModelStep::GraphicWatcher, Always, MakeWatcher(&PrinterModels::graphicWatcher)},
            },
        .facades =
            {
                {FacadeStep::ImportJobs, Always,
                 Facade<KQImportFilesPlugin>(&Printer::GetPrintJobWatcher, "KQImportJobsPlugin")},
                {FacadeStep::ImportFonts, Always,
                 Facade<KQImportFilesPlugin>(&Printer::GetFontWatcher, "KQImportFontsPlugin")},
                {FacadeStep::ImportGraphics, Always,
                 Facade<KQImportGraphicsPlugin>(&Printer::GetGraphicWatcher)},
            },
    };
}
