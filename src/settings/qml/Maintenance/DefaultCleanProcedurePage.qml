import Settings

/// How to clean a part.
ProcedurePage {
}
