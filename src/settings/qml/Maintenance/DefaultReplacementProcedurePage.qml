import Settings

/// How to replace a part.
ProcedurePage {
}
