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
            const touchRow = row => mouseClick(menu, menu.width / 2, menu.appTitleBottom + (row + 0.5) * KCStyle.menuRowHeight);
            touchRow(1);
            compare(KQMirrorPrint.enable, true);
            touchRow(0);
            touchRow(1);
            compare(KQScriptPrintOrientation.isOrientationPortrait, false);
            verify(menu.handleBack() && menu.visible);
            compare(menu.model[0][KCSettings.menuItemDisplayValueIndex], "Rotated");
            verify(menu.handleBack() && !menu.visible);
        }
    }
}
