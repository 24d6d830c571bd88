import QtQuick
import KCControls
import KCSupport

/// The Settings application.
KCDynamicAppMain {
    id: root

    property var workspaceAreaObject

    function handleLaunchComplete() {
        launchCompleteHandled = true;
        KQAppUsageDataCollector.appLaunched(KCSettings.appName);
        workspaceAreaObject = workspaceArea.createObject(root);
        workspaceAreaObject.topAnchor = root.top;
        suppressPeelSetupWalkthrough(true);
    }

    function handlePostLaunch() {
        workspaceAreaObject.handlePostLaunch();
    }

    function suppressPeelSetupWalkthrough(value) {
        if (KQFeatures.exists(KCFeatures.plugAndPlayAccessory))
            KQPeelAccessorySetup.suppressPeelSetupWalkthrough(value);
    }

    function handleBack() {
        return workspaceAreaObject.handleBack();
    }

    function handleHome() {
        closeObject(workspaceAreaObject);
    }

    function closeObject(object) {
        if (!object)
            return;
        object.close();
        object.destroy();
    }

    state: KCSettings.extendedState

    Component {
        id: workspaceArea

        SettingsWorkspaceArea { }
    }
}
