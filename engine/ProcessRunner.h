#pragma once

#include <string>
#include <vector>

class ProcessRunner {
public:
    /// Runs a program without a shell. The arguments begin with the program's name. 0 when it ended
    /// by itself in time; one that does not is ended. The output is what the program wrote.
    int Run(const std::string &program, const std::vector<std::string> &arguments, int &exitCode,
            unsigned milliseconds, const std::string &input = {}, std::string *output = {});
};
