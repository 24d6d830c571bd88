/*
 * Builds the table of steps that fill the shared AppFacades for the shell. The messages step makes
 * the queue, then the presenter that observes it, and adds that presenter to the facades. The
 * light bar step fetches the same presenter, so it has to run after the messages step.
 */
#include "FeatureNames.h"
#include "app/FacadeRows.h"
#include "app/KQDisplayPreferences.h"
#include "app/KQFeatures.h"
#include "app/KQLanguageSupport.h"
#include "app/KQMessagePresenter.h"
#include "app/KQPlatformStrings.h"
#include "app/KQTextMetrics.h"
#include "app/LightBar.h"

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
    // Both ends must exist by now: the presenter was built on the queue and now listens to it.
    facades.messageQueue->RegisterObserver(presenter);
    facades.Add(presenter);
    Watch(facades.messageQueue, facades.printer->displayPreferences->language,
          &MessageQueue::LanguageChanged);
}

static void ConnectLightBar(AppFacades &facades) {
    const auto presenter = facades.Get<KQMessagePresenter>();
    facades.OnConnect([presenter](const auto &manager, const auto &client) {
        // The capture creates the bar when the callback is registered, not per severity, and keeps
        // it for later calls.
        presenter->AddMessageSeverityCallback(
            [bar = LightBar::Create(manager, client)](const std::string &severity) {
                bar->ShowSeverity(severity);
            });
    });
}

Rows<AppFacades> ShellFacades() {
    return {
        {0, Always, Facade<KQFeatures>()},
        {0, Always, AddDisplayPreferences},
        {0, Always, AddMessages},
        {0, Always, Facade<KQTextMetrics>()},
        {0, Always, Facade<KQPlatformStrings>()},
        {39, FeatureNames::printerLed, ConnectLightBar},
    };
}
