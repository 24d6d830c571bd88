#include "app/FacadeRows.h"
#include "app/KQFeatures.h"
#include "app/KQLanguageSupport.h"
#include "app/KQPlatformStrings.h"
#include "app/KQTextMetrics.h"

static void AddLanguageSupport(AppFacades &facades) {
    facades.Add(MakeFacade<KQLanguageSupport>(facades.printer->displayPreferences, nullptr));
}

Rows<AppFacades> ShellFacades() {
    return {
        {0, Always, Facade<KQFeatures>()},
        {0, Always, AddLanguageSupport},
        {0, Always, Facade<KQPlatformStrings>()},
        {0, Always, Facade<KQTextMetrics>()},
    };
}
