#include "Subjects.h"
#include "accessories/KQCutLocation.h"

Subject Accessories() {
    return {
        .settings =
            {
                {SettingsStep::CutLocation, Always, Pair<KQCutLocation, CutLocation>()},
            },
    };
}
