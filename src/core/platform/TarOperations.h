#pragma once

#include <string>

class TarOperations {
public:
    /// Unpacks an archive of files and folders into a folder, which is made when it is missing. An
    /// archive that is damaged, takes longer, holds links or reaches out of the folder changes
    /// nothing in it.
    static bool TarExtract(const std::string &archive, const std::string &destination,
                           unsigned milliseconds);
};
