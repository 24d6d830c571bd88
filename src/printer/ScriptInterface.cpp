#include "printer/ScriptInterface.h"

#include "property/Watch.h"

std::shared_ptr<ScriptInterface>
ScriptInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                        const std::shared_ptr<VOXLServerAgent> &client) {
    std::shared_ptr<ScriptInterface> model(new ScriptInterface(manager, client));
    Watch(model, model->isScriptPrompt, &ScriptInterface::SetPromptText);
    return model;
}

void ScriptInterface::SetPromptText() {
    if (!isScriptPrompt->GetValue())
        return;
    std::string text = scriptPromptText->GetValue();
    if (const std::string value = scriptPromptValue->GetValue(); !value.empty())
        text += " [default: " + value + "]";
    scriptPromptText->SetValue(text);
}
