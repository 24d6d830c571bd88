#pragma once

#include "jobs/store/PrintJobInfo.h"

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
