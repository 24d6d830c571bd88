import QtQuick
import QtTest
import KCScreens
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: screenMenu
        ScreenSettingsMenu {}
    }

    Component {
        id: hardwareMenu
        ExternalHardwareMenu {}
    }

    Component {
        id: aboutPage
        SysInfoPage {}
    }

    Component {
        id: wirePage
        WireDiameterSettingsSlider {}
    }

    PageTest {
        name: "ScreenAndHardware"

        function test_screenFollowsSliderAtOnce() {
            KQFeatures.present = [KCFeatures.screenSettings, KCFeatures.screenRotation];
            KQGeneralInterface.userScreenIntensity = 50;
            const menu = createTemporaryObject(screenMenu, screen);
            touchText(menu, "Adjust Brightness");
            const page = menu.dynamicItem("BrightnessPage");
            mouseClick(findChild(page, "plus"));
            compare(KQGeneralInterface.userScreenIntensity, 60);
            // An answer to an earlier step must not move the slider back.
            KQGeneralInterface.userScreenIntensity = 50;
            compare(page.currentValue, 60);
            KQGeneralInterface.userScreenIntensity = 60;
            menu.handleBack();
            touchText(menu, "Adjust Brightness");
            compare([page.currentValue, KQGeneralInterface.userScreenIntensity], [60, 60]);
            menu.handleBack();
            touchText(menu, "Rotate Display");
            touchText(menu.dynamicItem("RotatePage"), "Inverted");
            compare(KQDisplayPreferences.invertScreen, true);
        }

        function test_keyboardLayout_data() {
            return [
                { tag: "known", code: "AZERTY", shown: "European AZERTY", chosen: 4 },
                { tag: "unknown", code: "DVORAK", shown: "Standard QWERTY", chosen: -1 }
            ];
        }

        function test_keyboardLayout(row) {
            KQOSKeyboardLayout.currentOSLocalKeyboardLayout = row.code;
            const menu = createTemporaryObject(hardwareMenu, screen);
            touchText(menu, row.shown);
            const layouts = menu.dynamicItem("Keyboard");
            compare(layouts.selectedIndex, row.chosen);
            touchText(layouts, "European QWERTZ");
            compare(KQOSKeyboardLayout.currentOSLocalKeyboardLayout, "QWERTZ");
            compare(layouts.selectedIndex, 3);
        }

        function test_aboutTellsWhatIsKnown() {
            const page = createTemporaryObject(aboutPage, screen);
            verify(findText(page, "No entries"));
            Printer.set("FirmwareDriver/ProductInfo/ProductName", "K205");
            Printer.set("FirmwareDriver/ProductInfo/ComponentVersion", "1.2");
            Object.assign(KQNetworkInterface, { ipAddress: "10.0.0.7", macAddress: " " });
            verify(!findText(page, "No entries"));
            compare(page.model, [["Product", "K205"], ["Firmware Version", "1.2"], ["Ethernet IP Address", "10.0.0.7"]]);
        }

        // Whoever only looks keeps the printer measuring.
        function test_wireIsMeasuredUntilSet() {
            Object.assign(KQWireInfoInterface, { minWireDiameter: 60, maxWireDiameter: 600, wireDiameter: 220, defaultWireDiameter: 220, autoWireSizing: true });
            const page = createTemporaryObject(wirePage, screen);
            compare(findChild(page, "value").text, "0.22 in");
            page.close();
            compare(KQWireInfoInterface.autoWireSizing, true);
            page.visible = true;
            mouseClick(findChild(page, "minus"));
            page.close();
            compare([KQWireInfoInterface.wireDiameter, KQWireInfoInterface.autoWireSizing], [210, false]);
            page.visible = true;
            mouseClick(findChild(page, "reset"));
            page.close();
            compare([KQWireInfoInterface.wireDiameter, KQWireInfoInterface.autoWireSizing], [220, true]);
        }
    }
}
