#include "printer/ScriptInterface.h"

#include "FeatureNames.h"
#include "Names.h"
#include "core/Features.h"
#include "property/Watch.h"

std::shared_ptr<ScriptInterface>
ScriptInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                        const std::shared_ptr<VOXLServerAgent> &client) {
    if (!Features::GetInstance()->Exists(FeatureNames::scripting))
        return {};
    auto model = std::make_shared<ScriptInterface>();
    const PropertyBinder jobs(manager, client, ComponentIdentifiers::JobHandler,
                              PropertyGroups::General);
    jobs.Bind(model->isScriptPrompt, PropertyNames::IsScriptPrompt, false);
    jobs.Bind(model->scriptPromptText, PropertyNames::ScriptPromptText, "");
    jobs.Bind(model->scriptPromptValue, PropertyNames::ScriptPromptValue, "");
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
