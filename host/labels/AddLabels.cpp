/*
 * Registers one label class under two QML names and puts three objects into the root context, with
 * the engine as their parent. Call it before loading QML that uses these names.
 */
#include "host/labels/AddLabels.h"

#include "host/labels/DesignPrint.h"
#include "host/labels/LabelView.h"

#include <QQmlContext>
#include <QQmlEngine>
#include <QQmlPropertyMap>

void AddLabels(QQmlEngine &engine) {
    qmlRegisterType<LabelView>("EditorLabel", 1, 0, "EditorLabel");
    qmlRegisterType<LabelView>("TemplateLabel", 1, 0, "TemplateLabel");

    auto *design = new OpenDesign(&engine);
    auto *state = new QQmlPropertyMap(&engine);
    // Whether the page for templates is open.
    state->insert("templateMainActive", false);
    QQmlContext *context = engine.rootContext();
    context->setContextProperty("KQDesignInstance", design);
    // It keeps a reference to the design object, so both need the same owner.
    context->setContextProperty("KQPrintProcessorInstance", new DesignPrint(*design, &engine));
    context->setContextProperty("KQPrintAppInterface", state);
}
