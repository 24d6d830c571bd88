import QtQuick
import QtTest
import KCPrintEngine
import "../support"

TestScreen {
    id: screen

    Component {
        id: editor

        EditorControl {
            width: 400
            height: 300
        }
    }

    Component {
        id: preview

        PrintPreviewControl {
            width: 600
            height: 300
        }
    }

    Component {
        id: strip

        MultiEditControl {
            width: 600
            height: 200
        }
    }

    PageTest {
        name: "PrintEngine"

        function open(file) {
            verify(KQDesignInstance.open(Qt.resolvedUrl(file).toString().slice("file://".length)));
        }

        function cleanup() {
            KQPrintAppInterface.templateMainActive = false;
        }

        function test_editorShowsOneLabelInItsMiddle() {
            open("rows.twx");
            const control = createTemporaryObject(editor, screen);
            const label = findChild(control, "EditorSurface").labelSurfaceInstance;
            control.zoomToFit();
            const place = label.mapToItem(control, 0, 0, label.width, label.height);
            fuzzyCompare(place.width, control.width, 0.01);
            fuzzyCompare(place.y, (control.height - place.height) / 2, 0.01);

            control.gotoPreviousLabel();
            compare(control.currentIndex, 0);
            for (let step = 0; step < 10; ++step)
                control.gotoNextLabel();
            compare(control.currentLabelIndex, 6);
            compare(label.contentIndex, 6);
            open("landscape.twx");
            compare(control.currentIndex, 0);
            control.resetRenderScale();
            compare(label.scale, 0);
            control.loadDesign();
            compare(label.scale, control.contentsScale);
        }

        function test_editorChangesAFile() {
            const file = Printer.write("/changed.twx", "");
            open("rows.twx");
            const control = createTemporaryObject(editor, screen);
            control.addLabel();
            control.saveUDFFile(file);
            control.clear();
            compare(KQDesignInstance.numLabels, 0);
            control.openUDFFile(file);
            compare(KQDesignInstance.numLabels, 8);
            // Another file prints without being opened.
            verify(KQDesignInstance.printJsonMonoPage(Qt.resolvedUrl("landscape.twx").toString().slice("file://".length), file + ".page"));
            compare(KQDesignInstance.numLabels, 8);
        }

        function test_previewLiesAsOnTheRoll_data() {
            // A landscape label of 300 x 150 lies on its side. Continuous labels show a gap.
            return [
                { tag: "three in a row", file: "rows.twx", label: [300, 150], width: 1200,
                  places: [[120, 10], [450, 10], [780, 10], [120, 220], [450, 220], [780, 220], [120, 430]] },
                { tag: "three in a row, continuous", file: "continuous.twx", label: [300, 150], width: 1200,
                  places: [[120, 10], [450, 10], [780, 10], [120, 170]] },
                { tag: "landscape", file: "landscape.twx", label: [150, 300], width: 600,
                  places: [0, 1, 2, 3, 4, 5, 6].map(row => [225, 10 + row * 310]) }
            ];
        }

        function test_previewLiesAsOnTheRoll(row) {
            open(row.file);
            const control = createTemporaryObject(preview, screen);
            control.regenerateView();
            const surface = findChild(control, "EditorSurface");
            compare(surface.width, row.width);
            compare(surface.allLabels.map(slot => [slot.xPos, slot.yPos]), row.places);
            compare(surface.allLabels.map(slot => slot.index), row.places.map((place, index) => index));
            const first = surface.visibleLabels[0].theLabel;
            compare([first.width, first.height], row.label);
            // No more than what is seen
            const bottom = control.height / control.contentsScale;
            compare(surface.visibleLabels.length, row.places.filter(place => place[1] <= bottom).length);
        }

        function test_pageModeShowsOnePageInTheMiddle() {
            open("rows.twx");
            const control = createTemporaryObject(preview, screen, { pageMode: true });
            control.regenerateView();
            compare(control.contentsScale, 0.5);
            control.showPage(2);
            const surface = findChild(control, "EditorSurface");
            compare(surface.visibleLabels.map(entry => entry.index), [6]);
            const label = surface.visibleLabels[0].theLabel;
            const middle = () => label.mapToItem(control, 0, 0, label.width, label.height);
            fuzzyCompare(middle().y + middle().height / 2, control.height / 2, 1);
            mouseDrag(control, 300, 150, 0, -100);
            fuzzyCompare(middle().y + middle().height / 2, control.height / 2, 1);
            control.showPage(3);
            compare(surface.visibleLabels.length, 1);
        }

        function test_stripLetsLabelsBeDeleted_data() {
            return [{ tag: "horizontal", vertical: false }, { tag: "vertical", vertical: true }];
        }

        function test_stripLetsLabelsBeDeleted(row) {
            open("rows.twx");
            const control = createTemporaryObject(strip, screen, { isVerticalScroll: row.vertical });
            control.regenerateView();
            wait(0); // The items outside go.
            const numbers = () => Array.from({ length: KQDesignInstance.numLabels }, (_, i) => findText(control, String(i + 1)));
            verify(numbers()[0] && !numbers()[6]);
            const length = row.vertical ? control.getContentHeight() : control.getContentWidth();
            for (let left = 6; left >= 1; --left) {
                mouseClick(findChild(control, "delete"));
                compare(KQDesignInstance.numLabels, left);
                wait(0);
            }
            verify((row.vertical ? control.getContentHeight() : control.getContentWidth()) < length / 6);
            mouseClick(findChild(control, "delete"));
            compare(KQDesignInstance.numLabels, 1);
        }
    }
}
