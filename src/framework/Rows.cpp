#include "FeatureNames.h"
#include "Subjects.h"
#include "framework/KQDisplayPreferences.h"
#include "framework/KQFeatures.h"
#include "framework/KQLanguageSupport.h"
#include "framework/KQPlatformStrings.h"
#include "framework/KQTextMetrics.h"
#include "messages/KQMessagePresenter.h"
#include "messages/LightBar.h"
#include "property/Watch.h"

static void AddDisplayPreferences(AppFacades &facades) {
    const auto &preferences = facades.printer->displayPreferences;
    facades.Add(KQDisplayPreferences::Create(preferences, nullptr));
    facades.Add(MakeFacade<KQLanguageSupport>(preferences, nullptr));
}

static void AddMessages(AppFacades &facades) {
    qmlRegisterType<KQPopupMessage>("KQPopupMessage", 1, 0, "KQPopupMessage");
    facades.messageQueue = MessageQueue::Create();
    const auto presenter = MakeFacade<KQMessagePresenter>(
        facades.messageQueue, facades.printer->GetDisplayedErrorInterface(), nullptr);
    facades.messageQueue->RegisterObserver(presenter);
    facades.Add(presenter);
    Watch(facades.messageQueue, facades.printer->displayPreferences->language,
          &MessageQueue::LanguageChanged);
}

static void ConnectLightBar(AppFacades &facades) {
    const auto presenter = facades.Get<KQMessagePresenter>();
    facades.OnConnect([presenter](const auto &manager, const auto &client) {
        presenter->AddMessageSeverityCallback(
            [bar = LightBar::Create(manager, client)](const std::string &severity) {
                bar->ShowSeverity(severity);
            });
    });
}

Subject Framework() {
    return {
        .facades =
            {
                {FacadeStep::Unbound, Always, Facade<KQFeatures>()},
                {FacadeStep::Unbound, Always, AddDisplayPreferences},
                {FacadeStep::Unbound, Always, AddMessages},
                {FacadeStep::Unbound, Always, Facade<KQTextMetrics>()},
                {FacadeStep::Unbound, Always, Facade<KQPlatformStrings>()},
                {FacadeStep::LightBar, FeatureNames::printerLed, ConnectLightBar},
            },
    };
}
