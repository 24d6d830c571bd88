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

    // The printers have no mouse. Lists, sliders and fields tell a finger from it.
    function mousePress(item, x, y) {
        touchEvent(item).press(0, item, x, y).commit();
    }

    function mouseMove(item, x, y) {
        touchEvent(item).move(0, item, x, y).commit();
    }

    function mouseRelease(item, x, y) {
        touchEvent(item).release(0, item, x, y).commit();
    }

    function mouseClick(item, x, y) {
        mousePress(item, x, y);
        mouseRelease(item, x, y);
    }

    function mouseDrag(item, x, y, dx, dy) {
        mousePress(item, x, y);
        for (let share = 0.25; share <= 1; share += 0.25)
            mouseMove(item, x + share * dx, y + share * dy);
        mouseRelease(item, x + dx, y + dy);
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

    /// Lists and columns place what they hold only before the next picture.
    function isPlaced(item) {
        let place = item;
        while (place && !isPolishScheduled(place))
            place = place.parent;
        return item !== null && !place;
    }

    function touchText(item, text) {
        tryVerify(() => isPlaced(findText(item, text)), 5000, text);
        mouseClick(findText(item, text));
    }

    function touch(item) {
        tryVerify(() => isPlaced(item));
        mouseClick(item);
    }

    /// Touches the buttons of these names, one after the other.
    function press(item, names) {
        for (const name of names)
            touch(findChild(item, name));
    }
}
