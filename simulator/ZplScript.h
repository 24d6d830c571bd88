#pragma once

#include <QByteArray>
#include <QImage>
#include <QString>

#include <vector>

/// The labels of a ZPL script, with the texts and lines on them. That is all that the application's
/// own strips use.
class ZplScript {
public:
    ZplScript(const QByteArray &script, char format, char delimiter);

    /// Copies included. A format that only changes settings prints nothing.
    unsigned Labels() const;
    /// Widths are dots. A label without a length of its own takes the other one.
    QImage Draw(unsigned label, QSize usualSize) const;

private:
    struct Field {
        QPoint place;
        int fontHeight = 0;
        QString text;
        QSize box;
        int line = 0; ///< how thick its lines are
    };
    struct Format {
        std::vector<Field> fields;
        int length = 0;
        unsigned copies = 1;
    };

    std::vector<Format> formats;
};
