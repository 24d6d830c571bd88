#include "printer/KQVersionInterface.h"

QVariantList KQVersionInterface::getComponentVersions() const {
    std::deque<std::string> versions;
    if (const auto current = model.Get())
        current->GetComponentVersionProperties(versions);
    QVariantList list;
    for (const std::string &version : versions)
        list += QString::fromStdString(version);
    return list;
}

uint KQVersionInterface::getInactiveDpi() const {
    const auto current = model.Get();
    return current ? current->GetInactiveDpi() : 0;
}

QString KQVersionInterface::getInactiveWJFileRevison() const {
    const auto current = model.Get();
    return current ? QString::fromStdString(current->GetInactiveWJFileRevision()) : QString();
}

#include "moc_KQVersionInterface.cpp"
