#pragma once

#include "engine/LabelDesign.h"
#include "engine/PrintProcessHandler.h"
#include "engine/ScriptRenderer.h"

namespace PrintEngine::Printing {
class TwxPrintFlow {
public:
    /// The extension of a design that was rendered into a job's folder.
    static std::wstring GetExtensionTWXP() { return L".TWXP"; }
};

class UdfDesignHandler {
public:
    /// The part number of the material that the design is made for; empty when unknown.
    std::string GetMediaName(const FilePath &path) const {
        const auto design = UDF::Design::Load(path);
        return design ? design->header["MediaName"] : "";
    }
};
} // namespace PrintEngine::Printing
