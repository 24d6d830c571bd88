/*
 * Declares a label item that holds polylines and the settings they have in common. The lines are
 * held by shared pointers, so a caller that keeps a PolyLine after AddPolyline can still set its
 * points, and the next Draw shows them.
 */
#pragma once

#include "engine/LabelItem.h"

#include <vector>

namespace PrintEngine::UDF {
class PolyLine {
public:
    void SetPoints(std::vector<TalvoConvertHelper::Point> newPoints) {
        points = std::move(newPoints);
    }
    const std::vector<TalvoConvertHelper::Point> &GetPoints() const { return points; }

private:
    std::vector<TalvoConvertHelper::Point> points;
};

/// Lines of one kind.
class PolyPolyLineEntity : public LabelItem {
public:
    PolyPolyLineEntity() = default;
    explicit PolyPolyLineEntity(const rapidjson::Value &object);
    void Draw(QPainter &painter, double dotsPerInch) const override;
    void Write(JsonMember::Writer &writer) const override;

    void SetLineThickness(double newThickness) { thickness = newThickness; }
    void AddPolyline(std::shared_ptr<PolyLine> line) { lines.push_back(std::move(line)); }

private:
    bool closed = false;
    bool filled = false;
    bool rounded = false;
    // May be negative and is written as it is; Draw takes it as 0.
    double thickness = 0;
    std::vector<std::shared_ptr<PolyLine>> lines;
};
} // namespace PrintEngine::UDF
