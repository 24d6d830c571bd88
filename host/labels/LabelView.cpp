/*
 * Draws one label into an image and shows it as a texture. renderLabel chooses the design and
 * label, redrawLabel sets the size and marks the picture as old, Draw paints it once per frame at
 * most, and updatePaintNode hands it to the scene graph.
 */
#include "host/labels/LabelView.h"

#include "engine/LabelPainter.h"

#include <QQuickWindow>
#include <QSGImageNode>

#include <cmath>

using namespace PrintEngine;

LabelView::LabelView(QQuickItem *parent) : QQuickItem(parent) { setFlag(ItemHasContents); }

void LabelView::renderLabel(OpenDesign *open, int, int labelIndex, int) {
    static constexpr int Preview = 1;
    const bool isPreview = drawMode == Preview;
    source = open;
    // A preview gets a copy that holds just this label, hence index 0 below. While editing, the
    // design itself is kept, so redrawLabel shows later changes to it.
    design = !open ? nullptr : isPreview ? open->FilledInLabel(labelIndex) : open->getDesign();
    label = isPreview ? 0 : labelIndex;
    redrawLabel();
}

void LabelView::redrawLabel() {
    const QSizeF size = design ? Rendering::LabelSize(*design, OpenDesign::UnitsPerInch) : QSize();
    // Whoever turns the label does so when its height changes.
    setWidth(std::max(0.0, size.width()));
    setHeight(std::max(0.0, size.height()));
    // Nothing that is seen has scale 0, so the next Draw finds a difference and paints.
    drawnScale = 0;
    update();
}

void LabelView::addLabel() {
    if (source)
        source->addLabel();
}

void LabelView::itemChange(ItemChange change, const ItemChangeData &value) {
    if (change == ItemSceneChange) {
        if (window())
            disconnect(window(), nullptr, this, nullptr);
        if (value.window)
            connect(value.window, &QQuickWindow::afterAnimating, this, &LabelView::Draw);
    }
    QQuickItem::itemChange(change, value);
}

void LabelView::Draw() {
    const QTransform toWindow = itemTransform(nullptr, nullptr);
    // The length of the transformed x axis does not depend on rotation: a quarter turn has m11 = 0
    // and m12 = 1, which still gives 1, or 2 at a pixel ratio of 2.
    const double scale =
        std::hypot(toWindow.m11(), toWindow.m12()) * window()->effectiveDevicePixelRatio();
    // A label out of sight leaves drawnScale as it is, so it is painted once it scrolls into view.
    if (scale == drawnScale || !isVisible() ||
        !toWindow.mapRect(boundingRect()).intersects(QRectF({}, window()->size())))
        return;
    drawnScale = scale;
    // At its true size the label shows the very dots that are printed.
    const auto format = scale == 1 ? QImage::Format_Mono : QImage::Format_RGB32;
    picture = design ? Rendering::DrawLabel(*design, label, OpenDesign::UnitsPerInch, format, scale)
                     : QImage();
    update();
}

QSGNode *LabelView::updatePaintNode(QSGNode *node, UpdatePaintNodeData *) {
    if (picture.isNull()) {
        // The node belongs to the item here: returning null without deleting it would leak it.
        delete node;
        return nullptr;
    }
    auto *image = static_cast<QSGImageNode *>(node);
    if (!image) {
        image = window()->createImageNode();
        // The node then deletes the old texture whenever a new one is set.
        image->setOwnsTexture(true);
        image->setFiltering(QSGTexture::Linear);
    }
    image->setTexture(window()->createTextureFromImage(picture, QQuickWindow::TextureIsOpaque));
    image->setRect(boundingRect());
    return image;
}

#include "moc_LabelView.cpp"
