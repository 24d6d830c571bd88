#include "media/KQPrintPositionInterface.h"

KQPrintPositionInterface::KQPrintPositionInterface(QObject *parent) : QObject(parent) {
    lines.Add([](const auto &facade, const PrintPositionInterface &position) {
        position.AddUserYOffsetInMilsCallback([weak = std::weak_ptr(facade)] {
            if (const auto facade = weak.lock())
                emit facade->userYOffsetInMilsChanged();
        });
        // A page may be open already.
        emit facade->userYOffsetInMilsChanged();
    });
}

int KQPrintPositionInterface::getUserYOffsetInMils() const {
    const auto position = model.Get();
    return position ? position->GetUserYOffsetInMils() : 0;
}

void KQPrintPositionInterface::setUserYOffsetInMils(int mils) const {
    if (const auto position = model.Get())
        position->SetUserYOffsetInMils(mils);
}

int KQPrintPositionInterface::getUserYOffsetMaxInMils() const {
    const auto position = model.Get();
    return position ? position->GetUserYOffsetMaxInMils() : 0;
}

void KQPrintPositionInterface::setUserYOffsetMaxInMils(int mils) const {
    if (const auto position = model.Get())
        position->SetUserYOffsetMaxInMils(mils);
}

#include "moc_KQPrintPositionInterface.cpp"
