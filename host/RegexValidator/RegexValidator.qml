import QtQuick

/// Accepts a text that matches as a whole.
RegularExpressionValidator {
    property var regex

    regularExpression: typeof regex === "string" ? new RegExp(regex) : regex ?? /.*/
}
