#include "Subjects.h"
#include "files/KQPrintHelper.h"

Subject Files() {
    return {
        .facades =
            {
                {FacadeStep::Unbound, Always, Facade<KQPrintHelper>()},
            },
    };
}
