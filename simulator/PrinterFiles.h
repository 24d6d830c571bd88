#pragma once

class Profile;
class PropertyStore;

/// Makes the printer's folders and writes the list of its features, which the application reads
/// once at its start. False when that is impossible.
bool MakePrinterFiles(const Profile &profile, PropertyStore &store);
