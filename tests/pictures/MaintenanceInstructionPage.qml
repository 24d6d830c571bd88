import KCScreens

MaintenanceInstructionPage {
    header: "Clean Printhead"
    bodyText: "1. Open the cover.\n2. Remove the label roll and the ribbon.\n3. Wipe the printhead with a cleaning pen.\n4. Let it dry for one minute."
    btnText: "Run"
    enableClose: true
}
