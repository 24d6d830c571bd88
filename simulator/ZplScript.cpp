/*
 * Reads a label script once into formats, each with its fields, length and number of copies, and
 * later draws single labels from them. Place and font carry over from field to field while the
 * script is read.
 */
#include "simulator/ZplScript.h"

#include <QPainter>

#include <algorithm>

/// Anybody may send a script.
static constexpr int MostDots = 32'000, Widest = 5000, LargestFont = 1000;

/// Each letter behind the mark stands as two hexadecimal digits.
static QString Unescaped(const QString &text, QChar mark) {
    // Works on bytes, so that two escapes can form one letter: "_C3_A4" becomes "ä". The index
    // moves past each decoded byte, so a decoded mark is not read as a new escape.
    QByteArray plain = text.toUtf8();
    for (qsizetype i = 0; (i = plain.indexOf(mark.toLatin1(), i)) >= 0; ++i)
        plain.replace(i, 3, QByteArray::fromHex(plain.mid(i + 1, 2)));
    return QString::fromUtf8(plain);
}

ZplScript::ZplScript(const QByteArray &script, char formatCharacter, char delimiter) {
    Format format;
    Field field{{}, 30, {}, {}, 0};
    QChar mark;
    for (const QString &command : QString::fromUtf8(script).split(formatCharacter).mid(1)) {
        const QString name = command.left(2).toUpper(), value = command.mid(2);
        // A missing or unreadable number counts as 0.
        const auto number = [values = value.split(delimiter)](int i) {
            return std::clamp(values.value(i).toInt(), 0, MostDots);
        };
        if (name == "FO") {
            field.place = {number(0), number(1)};
        } else if (name == "CF" || name.startsWith('A')) {
            // In both commands the height is the second value: "A0N,50,40" gives 50.
            field.fontHeight = std::clamp(number(1), 1, LargestFont);
        } else if (name == "FD") {
            format.fields.push_back(field);
            format.fields.back().text = mark.isNull() ? value : Unescaped(value, mark);
        } else if (name == "FH") {
            mark = value.isEmpty() ? '_' : value[0];
        } else if (name == "FS") {
            mark = {};
        } else if (name == "GB") {
            format.fields.push_back(field);
            Field &box = format.fields.back();
            // The box is at least as thick as its line, so "GB200,0,3" is a line of 200 by 3 dots.
            box.line = std::max(number(2), 1);
            box.box = QSize(number(0), number(1)).expandedTo({box.line, box.line});
        } else if (name == "LL") {
            format.length = number(0);
        } else if (name == "PQ") {
            format.copies = static_cast<unsigned>(std::max(number(0), 1));
        } else if (name == "XZ") {
            // A format without fields makes no label, but its length still holds for the next one.
            if (!format.fields.empty())
                formats.push_back(format);
            format = {{}, format.length, 1};
        }
    }
}

unsigned ZplScript::Labels() const {
    unsigned labels = 0;
    for (const Format &format : formats)
        labels += format.copies;
    return labels;
}

// Labels count from 0 across all copies: with 2 and 3 copies, label 3 is the second copy of the
// second format. A number past the end gives a null image.
QImage ZplScript::Draw(unsigned label, QSize usualSize) const {
    auto format = formats.begin();
    while (format != formats.end() && label >= format->copies)
        label -= format++->copies;
    if (format == formats.end())
        return {};

    const QSize size(usualSize.width(), format->length ? format->length : usualSize.height());
    QImage image(size.expandedTo({1, 1}).boundedTo({Widest, MostDots}), QImage::Format_Grayscale8);
    image.fill(Qt::white);
    QPainter painter(&image);
    QFont font("Noto Sans Mono");
    for (const Field &field : format->fields) {
        font.setPixelSize(field.fontHeight);
        painter.setFont(font);
        // The tiny rectangle only fixes the top left corner; the text runs beyond it.
        painter.drawText(QRect(field.place, QSize(1, 1)), Qt::TextDontClip, field.text);
        const QRect box(field.place, field.box);
        // The frame is a black box with a white one on it: 200 by 100 with a line of 3 leaves 194
        // by 94. If nothing is left inside, it stays solid.
        const QRect inside = box.adjusted(field.line, field.line, -field.line, -field.line);
        if (!box.isEmpty())
            painter.fillRect(box, Qt::black);
        if (!inside.isEmpty())
            painter.fillRect(inside, Qt::white);
    }
    return image;
}
