import QtQuick
import KCScreens
import KCSupport
import Settings

/// Feeds some labels past the label sensor and draws what it reads: little on a label, much in a gap.
TestPage {
    id: root

    readonly property string popupTitle: qsTranslate("Settings", "Sensor Profile") + KQLanguageSupport.retranslate
    readonly property string rasterText: qsTranslate("Settings", "Raster") + KQLanguageSupport.retranslate
    property bool generateProfileInProgress: false
    readonly property int originX: 100
    readonly property int originY: 100
    // Pixels between two ticks, readings in a pixel across, counts of the sensor in a pixel up.
    readonly property int xScale: 100
    readonly property int yScale: 100
    readonly property int xScaleFactor: 3
    readonly property int yScaleFactor: 14
    /// How many readings the graph has room for: the last tick.
    readonly property int maxValueX: Math.max(0, Math.ceil((graphCanvas.width - 2 * originX) / xScale) - 1) * xScale * xScaleFactor
    property var curvePoints: []

    readonly property int dataCollectStateUnknown: 0
    readonly property int dataCollectStateFailed: 2
    readonly property int dataCollectStateSuccess: 3
    readonly property int dataCollectState: KQSensorProfileTest.labelProfileDataCollectState

    readonly property bool isContinuous: KCDisplayValues.isLabelSmart() && KQMediaInterface.substrateIsContinuous
        || KCDisplayValues.isLabelManual() && KQHaldenMediaInterface.labelRollType === KCSettings.labelTypeContinuous

    function startTest() {
        if (DiagnosticsSettings.headOpenError) {
            headOpenMessage.ask();
        } else if (isContinuous) {
            isContinuousMessage.ask();
        } else {
            generateProfileInProgress = true;
            curvePoints = [];
            KQSensorProfileTest.collectLabelProfileData = true;
        }
    }

    function endTest() {
        KQSensorProfileTest.labelProfileDataCollectState = dataCollectStateUnknown;
    }

    function fail() {
        generateProfileInProgress = false;
        failMessage.ask();
    }

    function showProfile() {
        curvePoints = KQSensorProfileTest.getPoints();
        if (curvePoints.length === 0) {
            fail();
            return;
        }
        generateProfileInProgress = false;
        endTest();
    }

    // The curve may reach up to the top, but hardly to its end.
    title.x: width - title.width - KCStyle.getOptimumSize(16, 30)
    button.height: KCStyle.getOptimumSize(20, 40)
    button.anchors.bottomMargin: KCStyle.smallSpacingSize
    button.textToDisplay: qsTranslate("SensorProfileView", "Test") + KQLanguageSupport.retranslate
    onButtonClicked: startTest()
    onPageShown: {
        generateProfileInProgress = false;
        curvePoints = [];
    }
    onDataCollectStateChanged: {
        if (dataCollectState === dataCollectStateSuccess)
            progressTimer.start();
        else if (dataCollectState === dataCollectStateFailed)
            fail();
    }

    Canvas {
        id: graphCanvas

        readonly property var shown: [root.curvePoints, root.rasterText]

        function drawLine(context, x, y, toX, toY) {
            context.beginPath();
            context.moveTo(x, y);
            context.lineTo(toX, toY);
            context.stroke();
        }

        function drawAxes(context) {
            const bottom = height - root.originY;
            context.strokeStyle = context.fillStyle = "black";
            context.lineWidth = 2;
            drawLine(context, root.originX, bottom, width - root.originX, bottom);
            drawLine(context, root.originX, bottom, root.originX, 0);

            context.lineWidth = 1;
            context.font = "15px sans-serif";
            for (let x = root.originX; x < width - root.originX; x += root.xScale) {
                drawLine(context, x, bottom, x, bottom + 10);
                context.fillText((x - root.originX) * root.xScaleFactor, x - 10, height - 70);
            }
            for (let y = root.originY; y < height; y += root.yScale) {
                drawLine(context, root.originX, height - y, root.originX - 10, height - y);
                context.fillText((y - root.originY) * root.yScaleFactor, 50, height - y + 8);
            }

            context.font = "18px sans-serif";
            context.fillText(root.rasterText, width / 2, height - 30);
            context.save();
            context.translate(30, height / 2);
            context.rotate(-Math.PI / 2);
            context.fillText("ADC", 0, 0);
            context.restore();
        }

        function drawCurve(context) {
            const bottom = height - root.originY;
            context.strokeStyle = Qt.rgba(0.4, 0.6, 0.8, 1);
            context.lineWidth = 2;
            context.beginPath();
            context.moveTo(root.originX, bottom);
            for (let i = 0; i < Math.min(root.curvePoints.length, root.maxValueX); i += root.xScaleFactor)
                context.lineTo(root.originX + i / root.xScaleFactor, bottom - root.curvePoints[i] / root.yScaleFactor);
            context.stroke();
        }

        anchors.fill: parent
        onShownChanged: requestPaint()
        onPaint: {
            const context = getContext("2d");
            context.clearRect(0, 0, width, height);
            drawAxes(context);
            if (root.curvePoints.length > 0)
                drawCurve(context);
        }
    }

    // The printer may still be writing the last readings.
    Timer {
        id: progressTimer

        interval: 100
        onTriggered: root.showProfile()
    }

    Question {
        id: headOpenMessage

        title: root.popupTitle
        body: qsTranslate("Settings", "Printhead is open.\n\nClose printhead to proceed.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.oKButton()
        icon: KQMessagePresenter.errorIcon()
    }

    Question {
        id: isContinuousMessage

        title: root.popupTitle
        body: qsTranslate("Settings", "Label detected is continuous. Use die-cut label for this test.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.oKButton()
        icon: KQMessagePresenter.warningIcon()
    }

    Question {
        id: failMessage

        title: root.popupTitle
        body: qsTranslate("Settings", "Sensor Profile Test failed.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.oKButton()
        icon: KQMessagePresenter.errorIcon()
        onAnswered: root.endTest()
    }

    WaitingAnimation {
        anchors.fill: parent
        visible: root.generateProfileInProgress
    }
}
