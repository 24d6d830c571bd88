import QtQuick
import QtTest
import KCControls
import KCScreens
import "../support"

TestScreen {
    id: screen

    Component {
        id: sleepTime

        KCSlider {
            width: screen.width
            minimumValue: 5
            maximumValue: 31
            stepSize: 5
            defaultValue: 15
        }
    }

    PageTest {
        name: "KCSlider"

        function test_buttonsGoToTheNextStop_data() {
            return [
                { tag: "up", button: "plus", from: 15, to: 20 },
                { tag: "down", button: "minus", from: 15, to: 10 },
                { tag: "up from between", button: "plus", from: 17, to: 20 },
                { tag: "down from between", button: "minus", from: 17, to: 15 },
                { tag: "up by the rest of a step", button: "plus", from: 30, to: 31 },
                { tag: "down by the rest of a step", button: "minus", from: 31, to: 30 },
                { tag: "up at the end", button: "plus", from: 31, to: 31 },
                { tag: "down below the range", button: "minus", from: 0, to: 0 },
                { tag: "up into the range", button: "plus", from: 0, to: 5 },
                { tag: "up a list", button: "plus", from: 15, to: 30, stops: [5, 15, 30, 40] },
                { tag: "up a huge range", button: "plus", from: 3000000000, to: 3000000005, maximumValue: 4000000000 },
                { tag: "locked handle", button: "plus", from: 15, to: 20, sliderMovementEnabled: false },
                { tag: "locked buttons", button: "plus", from: 15, to: 15, adjustButtonsEnabled: false }
            ];
        }

        function test_buttonsGoToTheNextStop(row) {
            const slider = createTemporaryObject(sleepTime, screen, {
                initialValue: row.from,
                stops: row.stops ?? [],
                maximumValue: row.maximumValue ?? 31,
                sliderMovementEnabled: row.sliderMovementEnabled ?? true,
                adjustButtonsEnabled: row.adjustButtonsEnabled ?? true
            });
            compare(slider.currentValue, row.from);
            mouseClick(findChild(slider, row.button));
            compare(slider.currentValue, row.to);
        }

        // The finger goes down at the share "press" of the track and up at "release", "down" below it.
        function test_fingerMovesTheHandle_data() {
            return [
                { tag: "handle touched beside its middle", from: 17, press: 0.4, release: 0.4, to: 17 },
                { tag: "handle touched with a shaking hand", from: 17, press: 0.4, release: 0.41, to: 17 },
                { tag: "handle to the upper end", from: 17, press: 0.4, release: 1, to: 31 },
                { tag: "handle beyond the lower end", from: 17, press: 0.4, release: -0.5, to: 5 },
                { tag: "handle pulled from beside it", from: 17, press: 0.46, release: 1, to: 31 },
                { tag: "track wiped along", from: 17, press: 0.84, release: 0.1, isBeside: true, to: 17 },
                { tag: "handle swiped across", from: 17, press: 0.4, release: 0.3, down: 300, to: 17 },
                { tag: "handle pulled, then taken away by the system", from: 17, press: 0.4, release: 1, isCancelled: true, to: 17 },
                { tag: "locked", from: 17, press: 0.4, release: 1, to: 17, sliderMovementEnabled: false }
            ];
        }

        function test_fingerMovesTheHandle(row) {
            const slider = createTemporaryObject(sleepTime, screen, {
                initialValue: row.from,
                sliderMovementEnabled: row.sliderMovementEnabled ?? true
            });
            const track = findChild(slider, "track");
            const touch = touchEvent(track);
            touch.press(0, track, row.press * track.width, track.height / 2).commit();
            compare(slider.pressed, slider.sliderMovementEnabled && !row.isBeside);
            touch.move(0, track, row.release * track.width, track.height / 2 + (row.down ?? 0)).commit();
            if (row.isCancelled)
                TouchScreen.cancelTouches();
            else
                touch.release(0, track, row.release * track.width).commit();
            verify(!slider.pressed);
            compare(slider.currentValue, row.to);
        }

        function test_handleFollowsRightAfterATap() {
            const slider = createTemporaryObject(sleepTime, screen, { initialValue: 20 });
            const track = findChild(slider, "track");
            mouseClick(track);
            mouseDrag(track, track.width / 2, track.height / 2, -track.width, 0);
            compare(slider.currentValue, 5);
        }

        function test_followsInitialValue() {
            const slider = createTemporaryObject(sleepTime, screen, { initialValue: 10 });
            slider.setSliderValue(20);
            slider.initialValue = 15;
            compare(slider.currentValue, 15);
            slider.setSliderValue(20);
            slider.visible = false;
            compare(slider.currentValue, 20);
            slider.visible = true;
            compare(slider.currentValue, 15);

            const track = findChild(slider, "track");
            mousePress(track, track.width * 0.3);
            mouseMove(track, track.width - 1);
            tryCompare(slider, "currentValue", 31);
            slider.initialValue = 10;
            mouseRelease(track, track.width - 1);
            compare(slider.currentValue, 31);
            slider.resetToInitialValue();
            compare(slider.currentValue, 10);
        }

        function test_resetShowsDefaultBeforeItReports() {
            const slider = createTemporaryObject(sleepTime, screen, { initialValue: 31 });
            let reported;
            slider.defaultsReset.connect(() => reported = slider.currentValue);
            mouseClick(findChild(slider, "reset"));
            compare(reported, 15);
            verify(!findChild(slider, "reset").enabled);
        }

        function test_resetButtonLiesAboveTheTrack() {
            const slider = createTemporaryObject(sleepTime, screen, { displayValue: false });
            waitForRendering(slider);
            const reset = findChild(slider, "reset");
            verify(reset.mapToItem(slider, 0, reset.height).y < findChild(slider, "track").mapToItem(slider, 0, 0).y);
        }

        function test_valueText_data() {
            return [
                { tag: "plain", properties: {}, text: "10" },
                { tag: "unit", properties: { unit: "min", displayUnit: true }, text: "10 min" },
                { tag: "unit without blank", properties: { unit: "x", displayUnit: true, spaceBeforeUnit: false }, text: "10x" },
                { tag: "own text", properties: { overrideTooltip: true, customTooltipText: "Medium" }, text: "Medium" },
                { tag: "hidden", properties: { displayValue: false }, text: "" },
                { tag: "special maximum", properties: { initialValue: 31, specialMaxText: true, maxText: "Never" }, text: "Never" },
                { tag: "special minimum", properties: { initialValue: 5, specialMinText: true, decreaseText: "Off" }, text: "Off" }
            ];
        }

        function test_valueText(row) {
            const slider = createTemporaryObject(sleepTime, screen, Object.assign({ initialValue: 10 }, row.properties));
            compare(findChild(slider, "value").text, row.text);
        }
    }

    Component {
        id: settingsPage

        SettingsSlider {
            property int printerValue: 40
            property int storedValue: -1

            visible: false
            onPageShown: setSliderValue(printerValue)
            onPageHidden: storedValue = currentValue
        }
    }

    PageTest {
        name: "SettingsSlider"

        function test_pageShowsAndStoresItsValue() {
            const page = createTemporaryObject(settingsPage, screen);
            page.visible = true;
            compare(page.currentValue, 40);
            mouseClick(findChild(page, "plus"));
            page.close();
            compare(page.storedValue, 41);
            page.visible = true;
            compare(page.currentValue, 40);
        }

        function test_buttonReportsItsIndex() {
            const page = createTemporaryObject(settingsPage, screen, { visible: true, buttonModel: [[7, "Print Test Label"]] });
            let reported;
            page.buttonSelected.connect(index => reported = index);
            mouseClick(page, page.width / 2, page.height - 40);
            compare(reported, 7);
        }
    }
}
