import QtQuick
import KCSupport

/// A square picture. A colour draws it in that colour alone.
Image {
    property url file: ""
    property color color: KCStyle.transparent
    property int size: KCStyle.iconDimensionsMin

    width: size
    height: size
    sourceSize { width: size; height: size }
    fillMode: Image.PreserveAspectFit
    source: file == "" ? "" : `image://icons/${String(color).slice(1)}/${file}`
}
