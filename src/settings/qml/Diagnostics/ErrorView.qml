pragma ComponentBehavior: Bound
import QtQuick
import KCControls
import KCSupport
import Settings

/// The errors that the printer has logged, the newest first, and their export to a USB stick.
Item {
    id: root

    readonly property int totalPages: KQAnalyticsParser.totalErrorEntries
    readonly property string exportLabel: qsTranslate("ErrorView", "Export Data") + KQLanguageSupport.retranslate
    readonly property string errorMsg: qsTranslate("ErrorView", "Cannot export the data.\nEither the data is corrupted or a UBS drive is not found.\nIn order to save or export the data, please insert a USB drive.") + KQLanguageSupport.retranslate

    function exportErrors(deletes) {
        const day = KCClock.now.toLocaleDateString(Qt.locale(), Locale.LongFormat);
        // USB sticks refuse some characters.
        const file = `${KQVersionInterface.productName}_${KQGeneralInterface.printerSerialNumber}_${day}.csv`.replace(/[\x00-\x1f"*/:<>?\\|]/g, "_");
        KQAnalyticsParser.startExport(file, deletes);
    }

    anchors.fill: parent

    Connections {
        target: KQAnalyticsParser

        function onExportEnded(file, done) {
            notification.file = done ? file : "";
            // The printer's logs are deleted.
            if (done && root.totalPages === 0)
                root.visible = false;
            notification.ask();
        }
    }

    InfoList {
        anchors { fill: parent; topMargin: KCSize.sizedHeight(30, 66); leftMargin: DiagnosticsSettings.listMargin; rightMargin: KCStyle.smallSpacingSize; bottomMargin: panel.height + 2 * panel.anchors.bottomMargin }
        model: root.totalPages
        row: KCTextSensorInfo {
            property int modelData
            property int index

            rightMargin: KCSize.sizedWidth(10, 30)
            // As the list grows, another error stands here.
            dataTitle: index < root.totalPages ? KQMessagePresenter.titleOf(KQAnalyticsParser.errorName(index)) + KQLanguageSupport.retranslate : ""
            dataToDisplay: index < root.totalPages ? KCClock.shownTime(KQAnalyticsParser.logTime(index)) : ""
        }
    }

    KCEmptyList {
        visible: !KQAnalyticsParser.isReading && root.totalPages === 0
    }

    KCBottomPanel {
        id: panel

        anchors { left: parent.left; right: parent.right; rightMargin: KCStyle.getOptimumSize(10, 20); bottom: parent.bottom; bottomMargin: 10 }
        model: [exportFile]
        enabled: root.totalPages > 0
        onClicked: index => {
            if (index === exportFile)
                confirmationDialog.ask();
        }
    }

    KCWaitingAnimation {
        visible: KQAnalyticsParser.isExporting
    }

    Question {
        id: confirmationDialog

        title: root.exportLabel
        body: qsTranslate("ErrorView", "Do you want to delete the log files in the printer after exporting to USB?") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.yesNoButtons()
        icon: KQMessagePresenter.questionIcon()
        onAnswered: accepted => root.exportErrors(accepted)
    }

    Question {
        id: notification

        /// Empty: it could not be written.
        property string file: ""

        title: root.exportLabel
        body: file ? (qsTranslate("ErrorView", "Exporting done. Please check USB drive for filename %1") + KQLanguageSupport.retranslate).arg(file) : root.errorMsg
        icon: file ? KQMessagePresenter.successIcon() : KQMessagePresenter.errorIcon()
        buttons: KQMessagePresenter.oKButton()
    }
}
