#include "printer/KQVersionInterface.h"

void KQVersionInterface::ConnectModel(const std::shared_ptr<KQVersionInterface> &facade,
                                      const std::shared_ptr<VersionInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->fileRevisionW, &KQVersionInterface::wFileRevisionChanged);
    Follow(facade, model->fileRevisionJ, &KQVersionInterface::jFileRevisionChanged);
    Follow(facade, model->wjFileRevision, &KQVersionInterface::wjFileRevisionChanged);
    model->qtVersion->SetValue(QT_VERSION_STR);
}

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
