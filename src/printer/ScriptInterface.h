#pragma once

#include "property/PropertyBinder.h"

/// What a running script asks the user.
class ScriptInterface {
public:
    /// Empty on a printer without scripting.
    static std::shared_ptr<ScriptInterface> Create(const std::shared_ptr<PropertyManager> &manager,
                                                   const std::shared_ptr<VOXLServerAgent> &client);

    Bound<BoolProperty> isScriptPrompt; ///< true while the script waits for the answer
    Bound<StringProperty> scriptPromptText;
    Bound<StringProperty> scriptPromptValue; ///< the answer; at first the one that is suggested

private:
    void SetPromptText();
};
