/// How to replace a part.
DefaultCleanProcedurePage {
}
