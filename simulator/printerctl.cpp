/*
 * Sends one command to the running simulated printer and tells the result by its exit code: 0 for
 * success, 1 for a refusal or failure with the reason on stderr, 2 with the usage text for a wrong
 * call. main checks the number of words once, and the functions behind it rely on that when they
 * index them. Paths are split by PlaceOf, and the work itself is done by calls to the
 * ServiceClient that main has connected. Values and replies go to stdout alone, so scripts can
 * capture them.
 */
#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "simulator/ServiceClient.h"

#include <cstdio>
#include <filesystem>

using Words = std::vector<std::string>;

// Printed as it stands, line breaks included. The number of words for each command is checked
// separately in main, so a new command has to be added in both places. Scene names are not checked
// here, apart from "remote": they go on to the service, which may answer with a problem.
static constexpr char Usage[] =
    R"(printerctl get COMPONENT/GROUP/NAME
printerctl set COMPONENT/GROUP/NAME VALUE
printerctl wait COMPONENT/GROUP/NAME VALUE [--ms TIME]
printerctl outcome COMPONENT/GROUP/NAME success|late|refusal|silence
printerctl play SCENE [NAME=VALUE]...
    open-head, close-head, no-media, cycle, restart
    networks count=NUMBER: in reach of the next scan; from the 7th on with awkward names
    new-roll [mode=2|3] [width=MILS] [height=MILS] [part=TEXT] [continuous=true] [rfid=true]
             [labels=NUMBER]
    accessory type=0..4
    prompt text=TEXT [value=TEXT]
    transfer name=FILE size=BYTES
    void-tag json=TEXT
    job file=PATH: comes from the network
    stick folder=PATH, no-stick: a USB stick with what the folder holds
    pair name=TEXT
    error name=NAME, clear name=NAME
    old-errors count=NUMBER: in the error log, a minute apart
    remote open=JOB, remote app=NAME, remote clear
)";

// Returns the exit code, so a caller can report and leave in one statement.
static int Fail(const std::string &text) {
    std::fprintf(stderr, "printerctl: %s\n", text.c_str());
    return 1;
}

struct Place {
    std::string component, group, name;
};

/// The name of an outcome has slashes itself.
static Place PlaceOf(const std::string &path) {
    // Without a slash, find returns npos, and adding 1 wraps it round to 0. So 0 means "not
    // found", and any other number is where the next part begins.
    const std::size_t group = path.find('/') + 1;
    const std::size_t name = path.find('/', group) + 1;
    if (!group || !name)
        return {path, "", ""};
    // Only the first two slashes divide. For "A/B/C/D" group is 2 and name is 4, which gives "A",
    // one character from 2, "B", and the rest, "C/D".
    return {path.substr(0, group - 1), path.substr(group, name - 1 - group), path.substr(name)};
}

static int Get(ServiceClient &service, const std::string &path) {
    const auto [component, group, name] = PlaceOf(path);
    const std::optional<std::string> value = service.Get(component, group, name);
    // Only a missing value is a failure. An empty one is printed as an empty line and counts as
    // success.
    if (!value)
        return Fail("not offered: " + path);
    std::puts(value->c_str());
    return 0;
}

// Serves "outcome" as well: main puts "Simulator/Outcome/" in front, and whatever follows, slashes
// included, becomes the name.
static int Set(ServiceClient &service, const std::string &path, const std::string &value) {
    const auto [component, group, name] = PlaceOf(path);
    return service.Set(component, group, name, value) ? 0
                                                      : Fail("refused: " + path + " = " + value);
}

static int Wait(ServiceClient &service, const Words &words) {
    const auto [component, group, name] = PlaceOf(words[1]);
    // The words are the whole command line: 1 is the path, 2 the value and 4 the time. main lets
    // five words through only with --ms at 3; with three words the wait is 5000 ms.
    const std::chrono::milliseconds time(words.size() == 5 ? std::atoi(words[4].c_str()) : 5000);
    return service.WaitFor(component, group, name, words[2], time)
               ? 0
               : Fail(words[1] + " did not become " + words[2]);
}

/// What a remote computer asks of the application.
static int PlayRemote(ServiceClient &service, const std::string &order) {
    using namespace PropertyNames;
    const std::string component = ComponentIdentifiers::PerMainAndApps;
    const std::string group = PropertyGroups::RemoteControlProtocol;
    // Only a change is an order, so each begins from nothing.
    const auto change = [&](const std::string &name, const std::string &from,
                            const std::string &to) {
        // Writes the resting value first and then the wanted one, so the same order can be given
        // twice in a row. If the first write is refused, the second is not tried.
        return service.Set(component, group, name, from) && service.Set(component, group, name, to)
                   ? 0
                   : Fail("the application does not offer " + name);
    };
    // Only the first equals sign divides: "open=A=2" gives "A=2". For "clear" there is none, npos
    // + 1 wraps to 0 and the value is the whole word, which that order doesn't use.
    const std::string value = order.substr(order.find('=') + 1);
    if (order == "clear")
        return change(RemoteClearQueue, "false", "true");
    if (order.starts_with("app="))
        return change(RemoteOpenApp, "", value);
    if (!order.starts_with("open="))
        return Fail("there is no remote order " + order);

    // Emptied before the order goes out; otherwise the reply to an earlier order would be taken
    // for the one to this.
    service.Set(component, group, RemoteOpenStatus, "");
    if (const int error = change(RemoteOpen, "", value))
        return error;
    // Following begins after the order, so a quick reply may be there already. Then it is the
    // value returned here and the loop is skipped.
    std::string reply = service.Follow(component, group, RemoteOpenStatus).value_or("");
    // A fixed point in time rather than a wait per change, so a run of empty changes can't stretch
    // the five seconds.
    const auto end = ServiceClient::Clock::now() + std::chrono::seconds(5);
    while (reply.empty()) {
        const auto next = service.NextChange(end);
        if (!next)
            return Fail("no reply");
        reply = next->value;
    }
    std::puts(reply.c_str());
    return 0;
}

// Takes a copy of the words because it rewrites them: "file=a.zpl" called from /tmp becomes
// "file=/tmp/a.zpl", since a relative path would mean another file to a service with another
// working folder. "remote" with one order is handled on this side by setting properties; anything
// else is sent as a scene.
static int Play(ServiceClient &service, Words words) {
    if (words[1] == "remote" && words.size() == 3)
        return PlayRemote(service, words[2]);
    // The simulated printer may run elsewhere.
    for (std::string &word : words)
        for (const std::string name : {"file=", "folder="})
            if (word.starts_with(name))
                word.replace(name.size(), word.npos,
                             std::filesystem::absolute(word.substr(name.size())).string());
    // The first two words are the command and the scene, the rest its settings. An empty text in
    // return means that it went well.
    const std::string problem = service.Play(words[1], {words.begin() + 2, words.end()});
    return problem.empty() ? 0 : Fail(problem);
}

int main(int argc, char **argv) {
    const Words words(argv + 1, argv + argc);
    const std::string command = words.empty() ? "" : words[0];
    // Decided before connecting, so a wrong call gets the usage text even while no printer runs.
    // "wait" takes three words or five, never four.
    const bool isKnown =
        (command == "get" && words.size() == 2) || (command == "play" && words.size() >= 2) ||
        ((command == "set" || command == "wait" || command == "outcome") && words.size() == 3) ||
        (command == "wait" && words.size() == 5 && words[3] == "--ms");
    if (!isKnown) {
        std::fputs(Usage, stderr);
        return 2;
    }

    ServiceClient service("printerctl");
    if (!service.Connect())
        return Fail("the simulated printer is not running");
    // Wait can be the last branch without a test, since isKnown lets no other command get this
    // far.
    return command == "get"       ? Get(service, words[1])
           : command == "set"     ? Set(service, words[1], words[2])
           : command == "outcome" ? Set(service, "Simulator/Outcome/" + words[1], words[2])
           : command == "play"    ? Play(service, words)
                                  : Wait(service, words);
}
