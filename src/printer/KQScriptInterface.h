#pragma once

#include "printer/ScriptInterface.h"
#include "property/Mirror.h"

/// The question of a running script for QML.
class KQScriptInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQScriptInterface, ScriptInterface)
    KQ_MIRROR(bool, isScriptPrompt, isScriptPrompt)
    KQ_MIRROR(QString, scriptPromptText, scriptPromptText)
    KQ_MIRROR(QString, scriptPromptValue, scriptPromptValue)

public:
    using QObject::QObject;
};
