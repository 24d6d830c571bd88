#pragma once

#include <QByteArray>

/// Lets pages bring the keyboard of Qt. Call it before QGuiApplication.
inline void UseScreenKeyboard() {
    qputenv("QT_IM_MODULE", "qtvirtualkeyboard");
    // Else Qt opens a second keyboard in a window of its own.
    qputenv("QT_VIRTUALKEYBOARD_DESKTOP_DISABLE", "1");
}
