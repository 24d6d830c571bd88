/// The parts that the user can replace.
ProcedureList {
    leftTitleMenuModel: [Qt.resolvedUrl("../TitleComponents/PartReplacementTitleAndIcon.qml")]
    keys: KQMaintenanceConfigParser.getPartReplacementConfiguration()
    generalPage: Qt.resolvedUrl("DefaultReplacementProcedurePage.qml")
}
