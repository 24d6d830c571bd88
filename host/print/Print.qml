import KCSupport

/// The application that prints jobs.
JobsPage {
    function handleLaunchComplete() {
        KQAppUsageDataCollector.appLaunched(KCSettings.appName);
    }
}
