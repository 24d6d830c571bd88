import QtQuick
import QtQuick.Controls.impl
import KCSupport

/// A square picture. A colour draws it in that colour alone.
ColorImage {
    property int size: KCStyle.iconDimensionsMin

    width: size
    height: size
    sourceSize { width: size; height: size }
    fillMode: Image.PreserveAspectFit
}
