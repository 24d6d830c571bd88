/*
 * Registers the preferences of this installation, all archived, so that a value kept from an
 * earlier run takes the place of the start value given here.
 */
#include "app/LocalPreferences.h"

#include "Names.h"

#include <QDir>

LocalPreferences::LocalPreferences(const std::shared_ptr<PropertyManager> &manager) {
    using namespace AppPropertyNames;
    // May go at the end of the constructor, since all properties are added here and the members
    // hold them.
    const OwnProperties own(manager, AppPropertyGroups::LocalPreferences);
    // Depends on the working directory at this moment. Only the path is put together; the folder
    // is neither made nor looked for.
    const std::string calibrationFolder = QDir::current().filePath("MfgCalData").toStdString();

    own.Add(mfgCalDataPath, MfgCalDataPath, calibrationFolder, Registration::Archived);
    own.Add(printerIPAddress, PrinterIPAddress, "", Registration::Archived);
    own.Add(mfgReportStoragePath, MfgReportStoragePath, "", Registration::Archived);
    own.Add(mfgLabelLibraryServerIp, MfgLabelLibraryServerIp, "", Registration::Archived);
    own.Add(mfgLabelLibraryServerPath, MfgLabelLibraryServerPath, "", Registration::Archived);
    own.Add(mfgMode, MfgMode, true, Registration::Archived);
    own.Add(emulateSupplies, EmulateSupplies, false, Registration::Archived);
    own.Add(printerIsUSBConnected, PrinterIsUSBConnected, false, Registration::Archived);
}
