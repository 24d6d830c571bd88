import QtQuick
import QtTest
import KCSupport
import Settings
import "../support"

TestScreen {
    id: screen

    Component {
        id: menuPage
        QSLFilesMenu {}
    }

    PageTest {
        name: "QSLFilesMenu"

        function test_scriptsAreRotatedAndMirrored() {
            KQScriptPrintOrientation.isOrientationPortrait = true;
            KQMirrorPrint.enable = false;
            const menu = createTemporaryObject(menuPage, screen);
            touchText(menu, "Mirror Print");
            compare(KQMirrorPrint.enable, true);
            touchText(menu, "Print Orientation");
            touchText(menu, "Rotated");
            compare(KQScriptPrintOrientation.isOrientationPortrait, false);
            verify(menu.handleBack() && menu.visible);
            compare(menu.model[0][KCSettings.menuItemDisplayValueIndex], "Rotated");
            verify(menu.handleBack() && !menu.visible);
        }
    }
}
