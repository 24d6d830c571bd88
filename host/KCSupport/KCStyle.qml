pragma Singleton
import QtQuick

QtObject {
    // Pairs of sizes fit screens of 480 x 272 and 1024 x 600; the ones between get their share.
    readonly property real screenShare: Math.max(0, Math.min(1, (KCSize.screenWidth - 480) / (1024 - 480)))

    function getOptimumSize(small, large) {
        return screenShare === 0 ? small : screenShare === 1 ? large : Math.round(small + screenShare * (large - small));
    }

    // Bars and rows. Six single or five double rows fill a page.
    readonly property int titleBarHeight: getOptimumSize(36, 72)
    readonly property int contentHeight: KCSize.screenHeight - KCSettings.menuAreaHeight - titleBarHeight
    readonly property int menuRowHeight: Math.floor(contentHeight / 6)
    readonly property int menuDoubleRowHeight: Math.floor(contentHeight / 5)

    // Targets
    readonly property int touchTargetDimensionsMin: getOptimumSize(34, 60)
    readonly property int standardTouchTarget: getOptimumSize(36, 64)
    readonly property int stepButtonSize: getOptimumSize(40, 88)
    readonly property int menuItemWidth: getOptimumSize(220, 320)

    // Distances
    readonly property int smallSpacingSize: getOptimumSize(4, 8)
    readonly property int normalSpacingSize: getOptimumSize(8, 16)
    readonly property int largeSpacingSize: getOptimumSize(12, 24)
    readonly property int textColumn: largeSpacingSize + iconDimensionsMin + normalSpacingSize

    // Icons
    readonly property int smallIconSize: getOptimumSize(16, 28)
    readonly property int iconDimensionsMin: getOptimumSize(18, 32)
    readonly property int smallToolBarIconSize: getOptimumSize(20, 36)
    readonly property int standardIconSize: getOptimumSize(22, 40)
    readonly property url lockIcon: "qrc:/KCControls/images/lock.svg"
    readonly property url documentIcon: "qrc:/KCControls/images/document.svg"

    // Frames and fields
    readonly property int popupItemRadius: getOptimumSize(4, 8)
    readonly property int failureHandlerButtonBorderWidth: getOptimumSize(1, 2)
    readonly property int smallEditBoxLeftMargin: getOptimumSize(6, 12)
    readonly property int standardDisplayLargeSpacing: getOptimumSize(34, 60)

    // Template prompts
    readonly property int templateGeneralPadding: getOptimumSize(4, 8)
    readonly property int templateSmallMargin: getOptimumSize(4, 8)
    readonly property int templateMediumMargin: getOptimumSize(6, 12)
    readonly property int templateLargeMargin: getOptimumSize(4, 8)
    readonly property int templateFieldCharacterWidth: getOptimumSize(8, 14)
    readonly property int templateTextMetricsFullScreenBuffer: getOptimumSize(24, 48)
    readonly property real templateLargeWidthRatio: 1
    readonly property real templateFieldItemWidthRatio: 0.78

    // Type
    readonly property string screenFont: "Noto Sans"
    readonly property int valuePixelSize: getOptimumSize(32, 56)
    readonly property int titleTextPixelSize: getOptimumSize(18, 28)
    readonly property int standardCommonFontSize: titleTextPixelSize
    readonly property int standardFontPixelSize: getOptimumSize(17, 24)
    readonly property int smallCommonFontSize: standardFontPixelSize
    readonly property int detailTextPixelSize: getOptimumSize(15, 20)
    readonly property int standardFontSmallPixelSize: detailTextPixelSize
    readonly property int smallCommonMinFontSize: detailTextPixelSize

    // Grounds, from light to dark
    readonly property color transparent: "transparent"
    readonly property color white: "#FFFFFF"
    readonly property color mainWindowBackground: "#EDF0F4"
    readonly property color lighterGray: mainWindowBackground
    readonly property color disabledLightGray: "#E1E5EA"
    readonly property color editorControlColor: disabledLightGray
    readonly property color editorSurfaceColor: disabledLightGray
    readonly property color labelSurfaceColor: white
    readonly property color lightGray: "#D8DDE3"
    readonly property color appTitleDividerGrey: "#C3CAD2"
    readonly property color webColor: appTitleDividerGrey
    readonly property color inactiveAccentGray: "#8C96A1"
    readonly property color black: "#000000"
    readonly property real primaryBlackOpacity: 0.87

    // To be read
    readonly property color mainTextBlack: "#17212B"
    readonly property color menuFirstLineText: mainTextBlack
    readonly property color popupBodyText: mainTextBlack
    readonly property color darkerGray: "#525D6B"
    readonly property color shadowedGray: darkerGray
    readonly property color menuFirstLineTextNoButton: darkerGray
    readonly property color buttonTextDisabled: darkerGray
    readonly property color secondaryDarkBlue: "#14283C"
    readonly property color popupTitleBar: secondaryDarkBlue

    // To be touched, or chosen by the user
    readonly property color blue: "#0B5CAD"
    readonly property color popupButtonNormal: blue
    readonly property color buttonTextEnabled: blue
    readonly property color keyboardBlue: blue
    readonly property color sliderBarFillColor: blue
    readonly property color sliderHandleColor: blue
    readonly property color popupBtnText: white
    readonly property color textBackgroundColor: white
    readonly property color buttonPressed: "#08437F"
    readonly property color lightBackgroundButtonPress: "#D6E6F7"
    readonly property color listViewHighlight: lightBackgroundButtonPress
    readonly property color activatedGray: "#74808D"
    readonly property color sliderHandleColorDisabled: activatedGray
    readonly property color sliderBarFillColorDisabled: "#A9B3BD"

    // States
    readonly property color green: "#1B7431"
    readonly property color warning: "#FFC94D"
    readonly property color red: "#B3261E"
    readonly property color invalidBarcode: red
    readonly property color invalidBarcodeLowOpacity: "#F6D9D6"

    // Keyboard page
    readonly property color conditionMet: "#8FD3FF"
    readonly property color keyboardGround: "#0D1C2B"
    readonly property color keyColor: "#3A5068"
    readonly property color functionKeyColor: "#25394E"
}
