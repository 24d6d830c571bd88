#include "printer/KQScriptInterface.h"

void KQScriptInterface::ConnectModel(const std::shared_ptr<KQScriptInterface> &facade,
                                     const std::shared_ptr<ScriptInterface> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->isScriptPrompt, &KQScriptInterface::isScriptPromptChanged);
    Follow(facade, model->scriptPromptText, &KQScriptInterface::scriptPromptTextChanged);
    Follow(facade, model->scriptPromptValue, &KQScriptInterface::scriptPromptValueChanged);
}

#include "moc_KQScriptInterface.cpp"
