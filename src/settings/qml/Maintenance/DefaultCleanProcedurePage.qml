import Settings

/// How to clean a part that needs nothing from the printer.
ProcedurePage {
}
