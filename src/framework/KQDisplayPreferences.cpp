#include "framework/KQDisplayPreferences.h"

#include <QGuiApplication>
#include <QScreen>

std::shared_ptr<KQDisplayPreferences>
KQDisplayPreferences::Create(const std::shared_ptr<DisplayPreferences> &model, QObject *parent) {
    const auto screens = QGuiApplication::screens();
    if (model && !screens.isEmpty()) {
        const QSize size = screens.first()->geometry().size();
        model->SetScreenResolution(size.width(), size.height());
    }
    auto facade = MakeFacade<KQDisplayPreferences>(parent);
    ConnectModel(facade, model);
    return facade;
}

QString KQDisplayPreferences::printerReadyText() const {
    return QString::fromStdString(DisplayPreferences::PrinterStatusDisplayReady);
}

#include "moc_KQDisplayPreferences.cpp"
