import QtQuick
import KCScreens
import KCSupport
import Settings

/// What happens when a tag cannot be encoded.
MenuListDoubleLine {
    id: root

    /// The user has still to say whether tags stay unverified.
    property bool isAsking: false

    function settle(verifies) {
        isAsking = false;
        KQRfidInterface.verifyWrittenEpcUserData = verifies;
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/RfidRetrySettingsMenuTitle.qml")]
    model: RfidEncoderSettings.retrySettingsMenuList
    onSelected: index => subPages.open(index)
    onSwitchState: (position, state) => {
        if (model[position][KCSettings.menuItemTagNameIndex] !== RfidEncoderSettings.verifyWrittenEpcTag)
            return;
        isAsking = state !== KCSettings.switchOn;
        KQRfidInterface.verifyWrittenEpcUserData = !isAsking;
        if (isAsking)
            disableVerificationWarning.ask();
    }
    onPageHidden: if (isAsking) settle(true)

    SubPages {
        id: subPages

        menu: root
        pages: [
            { on: RfidEncoderSettings.retryMode, name: "RetryModePage", url: Qt.resolvedUrl("RfidRetryModeSettings.qml") },
            { on: RfidEncoderSettings.retriesCount, name: "RetryCountPage", url: Qt.resolvedUrl("RfidRetryCountSlider.qml") },
            { on: RfidEncoderSettings.markBadTags, name: "MarkBadTagsPage", url: Qt.resolvedUrl("RfidMarkBadTags.qml") }
        ]
    }

    Question {
        id: disableVerificationWarning

        title: RfidEncoderSettings.warningTitle
        body: qsTranslate("Settings", "By disabling, EPC and User data will no longer be verified after writing and before printing.\n\nThis action is not recommended.") + KQLanguageSupport.retranslate
        buttons: KQMessagePresenter.confirmCancelButtons()
        icon: KQMessagePresenter.warningIcon()
        onAnswered: accepted => root.settle(!accepted)
    }
}
