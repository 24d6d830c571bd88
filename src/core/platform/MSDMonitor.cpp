#include "core/platform/MSDMonitor.h"

#include "engine/FileOperation.h"
#include "engine/PlatformStrings.h"

#include <array>
#include <cerrno>
#include <fcntl.h>
#include <poll.h>
#include <sys/eventfd.h>
#include <sys/stat.h>
#include <unistd.h>

MSDMonitor::MSDMonitor(const std::wstring &path)
    : volume(path), inserted(IsThere(path)), closed(eventfd(0, EFD_CLOEXEC)),
      links(FileSystemWatcher::DirectoryCreated | FileSystemWatcher::DirectoryDeleted) {
    links.OnCreatedCallback([this](const std::wstring &created) {
        if (created == volume)
            Look();
    });
    links.OnDeletedCallback([this](const std::wstring &deleted) {
        if (deleted == volume)
            Look(true);
    });
}

MSDMonitor::~MSDMonitor() {
    eventfd_write(closed, 1);
    mounts.reset();
    close(closed);
}

std::unique_ptr<MSDMonitor> MSDMonitor::Create() {
    return Create(PlatformStrings::Devices::UsbPath);
}

bool MSDMonitor::IsThere(const std::wstring &volume) {
    const std::filesystem::path path = FilePath(volume).path;
    struct stat own = {}, above = {};
    std::error_code error;
    return stat(path.c_str(), &own) == 0 &&
           (std::filesystem::is_symlink(path, error) ||
            (stat((path / "..").c_str(), &above) == 0 && own.st_dev != above.st_dev));
}

void MSDMonitor::RegisterDeviceNotificationCallback(const Callback &callback) {
    const std::lock_guard lock(mutex);
    callbacks.push_back(callback);
}

void MSDMonitor::StartThread() {
    const std::wstring parent = FileOperation::GetDirectory(volume);
    FileOperation::MakeDirectory(parent);
    links.SetPath(parent);
    mounts = std::make_unique<Worker>(3);
    mounts->Start([this] { WatchMounts(); }, "MsdMonitor");
}

void MSDMonitor::WatchMounts() {
    const int table = open("/proc/self/mountinfo", O_RDONLY | O_CLOEXEC);
    std::array<pollfd, 2> waiting{{{table, POLLPRI, 0}, {closed, POLLIN, 0}}};
    do
        Look();
    while ((poll(waiting.data(), waiting.size(), -1) > 0 || errno == EINTR) && !waiting[1].revents);
    close(table);
}

/// Where a link is gone, there may be another one by now: both are told.
void MSDMonitor::Look(bool isLinkGone) {
    const std::lock_guard lock(mutex);
    const bool isThere = !isLinkGone && IsThere(volume);
    if (inserted.exchange(isThere) != isThere)
        tasks.Post([this, isThere] { Tell(isThere ? Mounted : Removed); });
}

void MSDMonitor::Tell(MSDStatus status) {
    std::vector<Callback> current;
    {
        const std::lock_guard lock(mutex);
        current = callbacks;
    }
    for (const Callback &callback : current)
        callback(volume, status);
}
