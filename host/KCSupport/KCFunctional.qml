pragma Singleton
import QtQml

QtObject {
    readonly property url undefinedUrl: ""

    /// A page that has come calls it: what the former ones have left is cleared away while the user looks,
    /// not while he waits for the next one.
    function clearAwayLater() {
        rest.restart();
    }

    readonly property Timer rest: Timer {
        interval: 300
        onTriggered: gc()
    }

    function addFeatureElement(list, element, feature) {
        if (KQFeatures.exists(feature))
            list.push(element);
    }

    function addMultiFeatureElement(list, element, features) {
        if (features.some(feature => KQFeatures.exists(feature)))
            list.push(element);
    }

    function loadComponent(url, parent) {
        const component = Qt.createComponent(url, Component.PreferSynchronous);
        if (component.status === Component.Ready)
            return component.createObject(parent) ?? undefined;
        console.warn(component.errorString());
        return undefined;
    }

    function anchorLeft(item) { return item?.left; }
    function anchorRight(item) { return item?.right; }
    function anchorTop(item) { return item?.top; }
    function anchorBottom(item) { return item?.bottom; }
    function anchorHorizontalCenter(item) { return item?.horizontalCenter; }
    function anchorVerticalCenter(item) { return item?.verticalCenter; }
    function anchorFill(item) { return item ?? undefined; }
    function anchorCenterIn(item) { return item ?? undefined; }
    function width(item) { return item?.width ?? 0; }
    function height(item) { return item?.height ?? 0; }

    function dynamicItemVisible(name, objects) {
        return objects && objects[name] ? objects[name].visible : false;
    }

    // Signal bars, 0 to 4, for a quality in per cent.
    function signalStrength(value) {
        return Math.max(0, Math.min(4, Math.ceil(value / 25)));
    }
}
