import QtQuick
import KCScreens
import KCSupport
import Settings

/// Feeds some labels past the label sensor and draws what it reads: little on a label, much in a gap.
TestPage {
    id: root

    readonly property string popupTitle: qsTranslate("Settings", "Sensor Profile") + KQLanguageSupport.retranslate
    readonly property string rasterText: qsTranslate("Settings", "Raster") + KQLanguageSupport.retranslate
    /// The user waits for the result.
    property bool generateProfileInProgress: false
    readonly property int originX: 100
    readonly property int originY: 100
    // Pixels between two ticks, readings in a pixel across, counts of the sensor in a pixel up.
    readonly property int xScale: 100
    readonly property int yScale: 100
    readonly property int xScaleFactor: 3
    readonly property int yScaleFactor: 14
    /// How many readings the graph has room for: the last tick.
    readonly property int maxValueX: Math.max(0, Math.ceil((width - 2 * originX) / xScale) - 1) * xScale * xScaleFactor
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
            // One that was left may have ended since.
            endTest();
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
    button.enabled: KCCurrentJob.mayFeed
    onButtonClicked: startTest()
    onPageHidden: {
        generateProfileInProgress = false;
        curvePoints = [];
    }
    onDataCollectStateChanged: if (generateProfileInProgress && dataCollectState === dataCollectStateFailed) fail()

    // Its drawing takes longer than the page.
    Loader {
        anchors.fill: parent
        asynchronous: true
        Component.onCompleted: setSource("SensorGraph.qml", { page: root })
    }

    // The printer may still be writing the last readings.
    Timer {
        interval: 100
        running: root.generateProfileInProgress && root.dataCollectState === root.dataCollectStateSuccess
        onTriggered: root.showProfile()
    }

    PrintheadQuestion {
        id: headOpenMessage

        title: root.popupTitle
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
