/*
 * Reads, draws and writes an item of several polylines that share one pen, one brush and one way
 * of closing. The constructor and Write use the same member names, so a name changed in one has to
 * change in the other. Lengths turn into dots only in Draw.
 */
#include "engine/PolyPolyLineEntity.h"

#include <QPainter>
#include <QPainterPath>

#include <algorithm>

using namespace PrintEngine::UDF;

PolyPolyLineEntity::PolyPolyLineEntity(const rapidjson::Value &object) {
    JsonMember::Read(object, "Closed", closed);
    JsonMember::Read(object, "Filled", filled);
    JsonMember::Read(object, "Rounded", rounded);
    JsonMember::Read(object, "Thickness", thickness);
    for (const auto &line : JsonMember::Elements(object, "Lines")) {
        std::vector<TalvoConvertHelper::Point> points;
        for (const auto &point : JsonMember::Elements(line, "Points"))
            points.push_back(ReadPosition(point));
        AddPolyline(std::make_shared<PolyLine>());
        lines.back()->SetPoints(std::move(points));
    }
}

void PolyPolyLineEntity::Draw(QPainter &painter, double dotsPerInch) const {
    // A negative thickness counts as 0. Qt draws a pen of width 0 one pixel wide at any scale, so
    // such a line is still seen.
    QPen pen(Qt::black, ToDots(std::max(thickness, 0.0), dotsPerInch));
    // A round cap reaches half the thickness beyond the end of an open line; a flat one stops at
    // the point.
    pen.setCapStyle(rounded ? Qt::RoundCap : Qt::FlatCap);
    painter.setPen(pen);
    painter.setBrush(filled ? QBrush(Qt::black) : QBrush());
    for (const auto &line : lines) {
        QPolygonF polygon;
        for (const auto &point : line->GetPoints())
            polygon.append(ToDots(point, dotsPerInch));
        QPainterPath path;
        path.addPolygon(polygon);
        // Adds the edge from the last point to the first: three points give a triangle instead of
        // an angle. Qt fills open paths as if they were closed, so this changes the outline alone.
        if (closed)
            path.closeSubpath();
        painter.drawPath(path);
    }
}

void PolyPolyLineEntity::Write(JsonMember::Writer &writer) const {
    JsonMember::Write(writer, "Type", "Lines");
    JsonMember::Write(writer, "Closed", closed);
    JsonMember::Write(writer, "Filled", filled);
    JsonMember::Write(writer, "Rounded", rounded);
    JsonMember::Write(writer, "Thickness", thickness);
    JsonMember::WriteObjects(writer, "Lines", lines, [&](const auto &line) {
        JsonMember::WriteObjects(writer, "Points", line->GetPoints(),
                                 [&](const auto &point) { LabelItem::Write(writer, point); });
    });
}
