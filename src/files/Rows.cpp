/*
 * Declares which file lists and QML facades there are, and on what feature each depends. Fonts and
 * graphics are there in all cases; the log's list and its facade share one condition, so that
 * neither comes without the other. KQPrintHelper needs no list and is bound to none.
 */
#include "FeatureNames.h"
#include "Subjects.h"
#include "files/KQFonts.h"
#include "files/KQGraphics.h"
#include "files/KQLogs.h"
#include "files/KQPrintHelper.h"

/// A list of files, which is made of the whole setup.
template <typename List> static auto MakeList(std::shared_ptr<List> PrinterModels::*member) {
    // The pointer to the member is captured by value, as the function is called after MakeList has
    // returned.
    return [member](ModelSetup &setup) { setup.models.*member = std::make_shared<List>(setup); };
}

Subject Files() {
    using namespace FeatureNames;
    return {
        .models =
            {
                {ModelStep::Fonts, Always, MakeList(&PrinterModels::fonts)},
                {ModelStep::Graphics, Always, MakeList(&PrinterModels::graphics)},
                {ModelStep::LogFiles, rfidEncoderSupport, MakeList(&PrinterModels::logFiles)},
            },
        .facades =
            {
                {FacadeStep::Unbound, Always, Facade<KQPrintHelper>()},
                {FacadeStep::Fonts, Always,
                 Facade<KQFonts>(&VOXLPrinter::GetFontsInterface, "KQFontsPlugin")},
                {FacadeStep::Graphics, Always,
                 Facade<KQGraphics>(&VOXLPrinter::GetGraphicFileInterface, "KQGraphicsPlugin")},
                {FacadeStep::Logs, rfidEncoderSupport,
                 Facade<KQLogs>(&VOXLPrinter::GetLogFileInterface, "KQLogsPlugin")},
            },
    };
}
