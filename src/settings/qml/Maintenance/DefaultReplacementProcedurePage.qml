import Settings

/// How to replace a part that needs nothing from the printer.
ProcedurePage {
}
