#pragma once

#include "properties/JobHandler.h"
#include "property/PrinterModel.h"

/// What a running script asks the user.
class ScriptInterface : public PrinterModel {
public:
    static std::shared_ptr<ScriptInterface> Create(const std::shared_ptr<PropertyManager> &manager,
                                                   const std::shared_ptr<VOXLServerAgent> &client);

    Bound<BoolProperty> isScriptPrompt =
        Bind(JobHandler::General::IsScriptPrompt); ///< true while the script waits for the answer
    Bound<StringProperty> scriptPromptText = Bind(JobHandler::General::ScriptPromptText);
    Bound<StringProperty> scriptPromptValue = Bind(
        JobHandler::General::ScriptPromptValue); ///< the answer; at first the one that is suggested

private:
    using PrinterModel::PrinterModel;

    void SetPromptText();
};
