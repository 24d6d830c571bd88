import QtQuick
import KCControls
import KCSupport

/// The application that prints jobs.
KCDynamicAppMain {
    id: root

    function handleLaunchComplete() {
        launchCompleteHandled = true;
        KQAppUsageDataCollector.appLaunched(KCSettings.appName);
    }

    function handleBack() {
        return jobs.handleBack();
    }

    function handleHome() {
        jobs.handleHome();
        close();
    }

    function openQueue() {
        jobs.openQueue();
    }

    Component.onCompleted: {
        if (KCSettings.jumpToAppArgs === KCSettings.printQueueName)
            jobs.openQueue();
        KCSettings.jumpToAppArgs = "";
    }

    JobsPage {
        id: jobs
    }
}
