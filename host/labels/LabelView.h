#pragma once

#include "host/labels/OpenDesign.h"

#include <QImage>
#include <QPointer>
#include <QQuickItem>

/// Shows one label, as it prints and upright. QML sees it as EditorLabel and as TemplateLabel. Only
/// while it is edited it also shows the samples of fields that nobody has filled in.
class LabelView : public QQuickItem {
    Q_OBJECT
    Q_PROPERTY(int drawMode MEMBER drawMode)

public:
    explicit LabelView(QQuickItem *parent = nullptr);

    /// Takes the label's size within the call, the width first. The picture comes with the next
    /// frame, however many calls came before.
    Q_INVOKABLE void renderLabel(OpenDesign *design, int, int labelIndex, int = 0);
    Q_INVOKABLE void redrawLabel();
    Q_INVOKABLE void addLabel();
    Q_INVOKABLE void clearPropertySelection() {} ///< nothing on a label can be selected

protected:
    void itemChange(ItemChange change, const ItemChangeData &value) override;
    QSGNode *updatePaintNode(QSGNode *node, UpdatePaintNodeData *) override;

private:
    /// Only what is seen, and only when it has changed: called for each frame.
    void Draw();

    int drawMode = 0; ///< as KCEnums counts
    QPointer<OpenDesign> source;
    /// Stays when another one is opened, until the next call.
    std::shared_ptr<PrintEngine::UDF::Design> design;
    int label = 0;
    QImage picture;
    double drawnScale = 0; ///< 0 when the picture is old
};
