import QtQml

QtObject {
    property string productName: "NOT-SET"
    property string password: ""
    property bool adminPasswordEnabled: false
    property bool protectSettingAbout: false
    property bool protectSettingSystemConfiguration: false
    property bool protectSettingPrintAdjustments: false
    property bool protectSettingPrintQueue: false
    property bool protectSettingConnection: false
    property bool protectSettingDisplay: false
    property bool protectSettingExternalHardware: false
    property bool protectSettingMaintenance: false
    property bool protectSettingDiagnostics: false
    property bool protectSettingNotifications: false
    property bool protectSettingZPL: false
    property bool protectSettingRFID: false
    property int userDensityAdjustment: 0
    property int dotsPerInch: 300
    property bool plcMode: false
    property bool lightbarUserDisable: false
    property int userScreenIntensity: 50
    property int userNominalScreenIntensity: 50

    signal adminPasswordChanged()

    function isAdminPasswordSet() { return password !== ""; }
    function verifyAdminPassword(entered) { return entered === password; }
    function setAdminPassword(entered) {
        password = entered;
        adminPasswordChanged();
    }
}
