#include "accessories/KQPeelAccessorySetup.h"

#include "messages/KQMessagePresenter.h"

void KQPeelAccessorySetup::suppressPeelSetupWalkthrough(bool suppress) {
    if (const auto setup = model.Get())
        setup->SuppressPeelSetupWalkthrough(suppress);
}

bool KQPeelAccessorySetup::isPeelAccessoryDetected() const {
    const auto setup = model.Get();
    return setup && setup->IsPeelAccessoryDetected();
}

bool KQPeelAccessorySetup::doErrorsBlockPeelAccessorySetup() const {
    const auto setup = model.Get();
    return setup && setup->DoErrorsBlockPeelAccessorySetup();
}

void KQPeelAccessorySetup::TakeSeverity(const QString &severity) {
    SetPrinterAtErrState(severity == KQMessagePresenter::SeverityError);
}

#include "moc_KQPeelAccessorySetup.cpp"
