import QtQml
import KCSupport

/// What the printer does, for all who show it.
QtObject {
    /// An error that the user has put aside. What the printer told before it went says nothing about it now.
    readonly property string problem: printerScreen.lost ? "" : KQMessagePresenter.menuBarTitle
    readonly property bool isFault: KQMessagePresenter.menuBarIcon === KQMessagePresenter.errorIcon()
    /// Text or the number of the label, picture, and picture for a dark ground
    readonly property var shown: {
        KQLanguageSupport.retranslate;
        const images = "qrc:/KCControls/images/";
        if (printerScreen.lost)
            return [qsTr("No Connection"), images + "state_error.svg", images + "state_error.svg"];
        if (!printerScreen.connected)
            return [qsTr("Connecting"), images + "state_info.svg", ""];
        const state = KCCurrentJob.isPreparing ? "printing" : KCCurrentJob.activity;
        const texts = { paused: qsTr("Paused"), printing: KCCurrentJob.isPreparing ? qsTr("Preparing") : qsTr("Printing"), ready: qsTr("Ready") };
        return [KCCurrentJob.progressText || texts[state], `${images}state_${state === "ready" ? "success" : state}.svg`, `${images}bar_${state}.svg`];
    }
}
