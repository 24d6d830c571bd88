#pragma once

#include "jobs/store/PrintJobInfo.h"

inline const std::string JPLExtension = "LBL";
inline const std::string JPLSourceName = "JPL"; ///< of jobs with that extension
inline const std::string UDFExtension = "TWX";
inline const std::string UDFSourceName = JobMetaDataContainer::UDFSourceName;
inline const std::string ValidatedUDFSourceName = JobMetaDataContainer::ValidatedUDFSourceName;

/// A job that is one file: a script, a print stream or a design.
class ScriptFilePrintJobInfo : public PrintJobInfo {
public:
    /// "isReadable" is false for a design that can't be opened.
    static std::shared_ptr<ScriptFilePrintJobInfo> Create(const std::wstring &file,
                                                          bool &isReadable);
    using PrintJobInfo::PrintJobInfo;

    void ReadCurrentLabelData() override;
    bool ReadMetaData(const std::wstring &file) override;
};
