#include "simulator/ServiceClient.h"

#include <array>
#include <cstdio>
#include <vector>

static constexpr char Usage[] = "printerctl get COMPONENT/GROUP/NAME\n"
                                "printerctl set COMPONENT/GROUP/NAME VALUE\n"
                                "printerctl wait COMPONENT/GROUP/NAME VALUE [--ms TIME]\n"
                                "printerctl outcome COMPONENT/GROUP/NAME success|refusal|silence\n";

static int Fail(const std::string &text) {
    std::fprintf(stderr, "printerctl: %s\n", text.c_str());
    return 1;
}

/// Component, group and name; the name of an outcome has slashes itself.
static std::array<std::string, 3> Parts(const std::string &path) {
    const std::size_t group = path.find('/') + 1;
    const std::size_t name = path.find('/', group) + 1;
    if (!group || !name)
        return {path};
    return {path.substr(0, group - 1), path.substr(group, name - 1 - group), path.substr(name)};
}

int main(int argc, char **argv) {
    const std::vector<std::string> words(argv + 1, argv + argc);
    const std::string command = words.empty() ? "" : words[0];
    const bool isWait =
        command == "wait" && (words.size() == 3 || (words.size() == 5 && words[3] == "--ms"));
    const bool isSet = (command == "set" || command == "outcome") && words.size() == 3;
    if (!isWait && !isSet && !(command == "get" && words.size() == 2)) {
        std::fputs(Usage, stderr);
        return 2;
    }

    ServiceClient service("printerctl");
    if (!service.Connect())
        return Fail("the simulated printer is not running");
    if (command == "outcome")
        return service.Set("Simulator", "Outcome", words[1], words[2])
                   ? 0
                   : Fail("no such command or outcome: " + words[1] + " " + words[2]);

    const auto [component, group, name] = Parts(words[1]);
    if (command == "get") {
        const std::optional<std::string> value = service.Get(component, group, name);
        if (!value)
            return Fail("not offered: " + words[1]);
        std::puts(value->c_str());
        return 0;
    }
    if (command == "set")
        return service.Set(component, group, name, words[2])
                   ? 0
                   : Fail("refused: " + words[1] + " = " + words[2]);

    const std::chrono::milliseconds time(words.size() == 5 ? std::atoi(words[4].c_str()) : 5000);
    return service.WaitFor(component, group, name, words[2], time)
               ? 0
               : Fail(words[1] + " did not become " + words[2]);
}
