/// The parts that the user can clean.
ProcedureList {
    leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/PartCleaningTitleAndIcon.qml")]
    keys: KQMaintenanceConfigParser.getCleaningConfiguration()
    generalPage: Qt.resolvedUrl("DefaultCleanProcedurePage.qml")
}
