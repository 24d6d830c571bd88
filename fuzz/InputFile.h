#pragma once

#include <cstddef>
#include <string>
#include <sys/mman.h>
#include <unistd.h>

/// The input for what reads from a path: a file that lies in memory alone.
class InputFile {
public:
    InputFile(const unsigned char *data, std::size_t size) {
        if (write(file, data, size) != static_cast<ssize_t>(size))
            std::abort();
    }
    InputFile(const InputFile &) = delete;
    InputFile &operator=(const InputFile &) = delete;
    ~InputFile() { close(file); }

    std::wstring Path() const { return L"/proc/self/fd/" + std::to_wstring(file); }

private:
    const int file = memfd_create("input", 0);
};
