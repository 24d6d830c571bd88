import QtQuick
import QtTest

/// Test functions for what a TestScreen shows. Every script error fails them.
TestCase {
    readonly property Component place: Component {
        Item {}
    }

    when: windowShown

    function init() {
        failOnWarning(/.*/);
        Printer.reset();
        KQFeatures.present = [];
        prepare();
    }

    /// What the tests of a file have in common.
    function prepare() {
    }

    /// Answers the popup that is up.
    function answer(button) {
        verify(KQMessagePresenter.activeMessage);
        KQMessagePresenter.forwardResponse(button);
    }

    /// What the user sees of an item. By itself, grabImage() takes its place for one in the window.
    function pictureOf(item) {
        const { x, y, width, height } = item.mapToItem(null, 0, 0, item.width, item.height);
        return grabImage(createTemporaryObject(place, item, { x, y, width, height }));
    }

    /// The seen item that shows the text, or null.
    function findText(item, text) {
        if (item.visible && item.text === text)
            return item;
        for (const child of Array.from(item.children)) {
            const found = item.visible ? findText(child, text) : null;
            if (found)
                return found;
        }
        return null;
    }

    function touchText(item, text) {
        // The buttons of a wizard take no touch right after a step.
        tryVerify(() => findText(item, text)?.parent.settles !== true && findText(item, text) !== null, 1000, text);
        mouseClick(findText(item, text));
    }

    /// Touches a row of a column, which places its rows only before the next picture.
    function choose(item, text) {
        waitForItemPolished(findText(item, text).parent.parent);
        touchText(item, text);
    }
}
