#include "jobs/store/JobSelection.h"

#include <algorithm>
#include <unordered_map>

JobSelection::Jobs JobSelection::Get() const {
    const std::lock_guard lock(mutex);
    return chosen;
}

void JobSelection::Add(const std::shared_ptr<PrintJobInfo> &job) {
    const std::lock_guard lock(mutex);
    chosen.push_back(job);
}

void JobSelection::Remove(const std::shared_ptr<PrintJobInfo> &job) {
    const std::lock_guard lock(mutex);
    std::erase(chosen, job);
}

void JobSelection::Clear() {
    const std::lock_guard lock(mutex);
    chosen.clear();
}

void JobSelection::Renew(const Jobs &jobs) {
    const std::lock_guard lock(mutex);
    if (chosen.empty())
        return;
    std::unordered_map<std::wstring_view, std::shared_ptr<PrintJobInfo>> byPath;
    for (const auto &job : jobs)
        byPath.emplace(job->path, job);
    for (auto &job : chosen)
        if (const auto newer = byPath.find(job->path); newer != byPath.end()) {
            newer->second->selected = job->selected.load();
            job = newer->second;
        }
}

void JobSelection::Save(const Jobs &jobs) {
    const std::lock_guard lock(mutex);
    saved.clear();
    for (const auto &job : jobs)
        if (job->selected)
            saved.insert(job->path);
}

void JobSelection::Restore(const Jobs &jobs) {
    const std::lock_guard lock(mutex);
    for (const auto &job : jobs)
        if (saved.contains(job->path))
            job->selected = true;
    saved.clear();
}
