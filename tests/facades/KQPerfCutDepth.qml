import QtQml

QtObject {
    property int cutDepth: 0

    function getCutDepthDefault() { return 7; }
    function setCutDepthDefault() { cutDepth = 7; }
}
