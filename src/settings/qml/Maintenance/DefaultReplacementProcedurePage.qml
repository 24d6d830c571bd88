/// How to replace a part. The printer holds still meanwhile.
DefaultCleanProcedurePage {
}
