#pragma once

#include "property/Mirror.h"
#include "printer/ScriptInterface.h"

/// The question of a running script for QML.
class KQScriptInterface : public QObject {
    Q_OBJECT
    KQ_MIRROR(bool, isScriptPrompt, isScriptPrompt, false)
    KQ_MIRROR(QString, scriptPromptText, scriptPromptText, "")
    KQ_MIRROR(QString, scriptPromptValue, scriptPromptValue, "")

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQScriptInterface> &facade,
                             const std::shared_ptr<ScriptInterface> &model);

private:
    ModelRef<ScriptInterface> model;
};
