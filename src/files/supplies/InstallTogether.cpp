#include "files/supplies/InstallTogether.h"

#include "engine/FileOperation.h"

#include <algorithm>

static std::wstring CopyFor(const std::wstring &destination) { return destination + L".new"; }

void InstallTogether::Prepare(std::vector<ImportFileDetails> &files) {
    if (files.empty())
        return;
    const auto step = std::make_shared<InstallTogether>();
    for (ImportFileDetails &file : files) {
        step->destinations.push_back(file.destination);
        file.destination = CopyFor(file.destination);
    }
    files.back().step = step;
}

InstallTogether::~InstallTogether() {
    for (const std::wstring &destination : destinations)
        FileOperation::DeleteFile(CopyFor(destination));
}

bool InstallTogether::Process(bool &) {
    return std::ranges::all_of(destinations, [](const std::wstring &destination) {
        return FileOperation::RenameFile(CopyFor(destination), destination);
    });
}
