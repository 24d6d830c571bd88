#pragma once

#include <QByteArray>

/// Lets pages bring Qt's keyboard and controls for fingers, and each tap count. Call it before
/// QGuiApplication.
inline void UseTouchScreen() {
    // It does not open on Wayland, but it does through Wayland's X server.
    if (qEnvironmentVariableIsSet("WAYLAND_DISPLAY") &&
        !qEnvironmentVariableIsSet("QT_QPA_PLATFORM"))
        qputenv("QT_QPA_PLATFORM", "xcb");
    qputenv("QT_IM_MODULE", "qtvirtualkeyboard");
    // Else Qt opens a second keyboard in a window of its own.
    qputenv("QT_VIRTUALKEYBOARD_DESKTOP_DISABLE", "1");
    // Qt's own controls: others cut the text of large fonts.
    qputenv("QT_QUICK_CONTROLS_STYLE", "Basic");
    // No two taps lie so near: of a double tap, a MouseArea would miss the second.
    qputenv("QT_DBL_TAP_DIST", "-1");
}
