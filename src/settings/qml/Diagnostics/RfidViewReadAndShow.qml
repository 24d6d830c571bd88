import QtQuick
import KCControls
import KCScreens
import KCSupport
import Settings

/// Feeds some labels, reads their tags and shows what it has found. A run goes on when the page is left.
MenuListSingleLine {
    id: root

    readonly property int readAndShowNumOfRecords: KQRfidReadShowInterface.readAndShowNumOfRecords
    /// Play was touched since the page was shown.
    property bool playButtonClicked: false

    function allowReadAndShow() {
        return KQRfidReadShowInterface.rfidReadAndShowInProgress || !KQGeneralInterface.fatalError && !KQRfidReadShowInterface.hasPendingJob;
    }

    function getPlayButtonImage() {
        return !allowReadAndShow() ? "disabledplay.png" : playButton.drawnPressed ? "pressedplay.png" : "play.png";
    }

    function play() {
        playButtonClicked = true;
        KQRfidReadShowInterface.rfidReadAndShowInProgress = true;
    }

    /// False when Back was needed here.
    function handleBack() {
        return subPages.backOrClose();
    }

    headerText: DiagnosticsSettings.readAndShowString
    // All that can be read does not fit into a line.
    wrapValues: true
    model: DiagnosticsSettings.readAndShowMenu
    onSelected: index => {
        if (index !== DiagnosticsSettings.readAndShowNumOfLabels) {
            subPages.open(index);
            return;
        }
        keypad.setInputText(KQRfidReadShowInterface.readAndShowNumLabels);
        keypad.visible = true;
    }
    onReadAndShowNumOfRecordsChanged: {
        if (playButtonClicked && readAndShowNumOfRecords > 0)
            subPages.open(DiagnosticsSettings.readAndShowLastReadData);
    }

    // Not by pageHidden(): that does not come when the page lay under a password that nobody gave.
    PageLife {
        page: root
        onIsShownChanged: {
            KQRfidInterface.rfidEncodingInDiagnosticsMode = isShown;
            if (isShown)
                root.playButtonClicked = false;
            else
                KQRfidReadShowInterface.resetOriginalPrintStyle();
        }
    }

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: DiagnosticsSettings.readAndShowDataToRead, name: "DataToReadPage", url: Qt.resolvedUrl("RfidDataToReadAndShow.qml") },
            { on: DiagnosticsSettings.readAndShowLastReadData, name: "LastReadDataPage", url: Qt.resolvedUrl("RfidShowTheLastRead.qml") }
        ]
    }

    KCTouchTarget {
        id: playButton

        objectName: "play"
        anchors { right: parent.right; rightMargin: KCStyle.largeSpacingSize; bottom: parent.bottom; bottomMargin: KCStyle.smallSpacingSize }
        // Under the rows: a new run forgets what the last one has read.
        height: KCStyle.menuRowHeight + KCStyle.normalSpacingSize
        width: height
        enabled: root.allowReadAndShow()
        background: null
        onClicked: root.play()

        Image {
            anchors.fill: parent
            sourceSize { width: playButton.width; height: playButton.height }
            fillMode: Image.PreserveAspectFit
            source: SettingsSettings.path + root.getPlayButtonImage()
        }
    }

    KCText {
        objectName: "refusal"
        anchors { left: parent.left; leftMargin: KCStyle.textColumn; right: playButton.left; rightMargin: KCStyle.smallSpacingSize; verticalCenter: playButton.verticalCenter }
        visible: !root.allowReadAndShow()
        text: (KQRfidReadShowInterface.hasPendingJob ? qsTranslate("RfidDiagnostics", "Job(s) in the queue. Complete / cancel them to continue.")
                                                     : qsTranslate("RfidDiagnostics", "Printer at error! Cannot 'Read & Show' the labels.")) + KQLanguageSupport.retranslate
        wrapMode: Text.WordWrap
        color: KCStyle.red
    }

    CalibrationInProgress {
        objectName: "busy"
        visible: KQRfidReadShowInterface.rfidReadAndShowInProgress && KQRfidInterface.rfidTxPowerCalibrationState !== KQRfidInterface.calibrationStateInProgress()
        text: qsTranslate("RfidDiagnostics", "Reading Rfid Tags") + KQLanguageSupport.retranslate
    }

    KCDynamicVirtualKeyboard {
        id: keypad

        function canAcceptUserInput(value) {
            return isInputValid(value) && Number(value) > 0;
        }

        objectName: "keypad"
        labelText: DiagnosticsSettings.readAndShowNumOfLabelsString
        inputMethodHints: Qt.ImhDigitsOnly
        maxCharactersAllowed: 3
        currentTextValid: canAcceptUserInput(inputText)
        onSearch: value => KQRfidReadShowInterface.readAndShowNumLabels = Number(value)
    }
}
