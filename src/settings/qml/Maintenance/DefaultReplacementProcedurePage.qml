import Settings

/// How to replace any other part. Jobs wait as they do for the cutter.
ReplaceCutterPage {
}
