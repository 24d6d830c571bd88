#pragma once

#include "simulator/Simulator.h"
#include "simulator/ValueText.h"

/// What reactions see of one component of the printer. A name that the property table lacks ends
/// the program: it is a mistake in the reaction. One that this printer's features lack is silent.
class Component {
public:
    Component(Simulator &simulator, std::string name);

    /// What happens when a client sets the property; of a command when it sets "true". Where a
    /// refusal is given, the command is accepted and fails so, else its set is refused.
    void On(const std::string &group, const std::string &name, std::function<void()> reaction,
            std::function<void()> refusal = {});
    void On(const std::string &group, const std::string &name, void (*reaction)(Component &),
            void (*refusal)(Component &) = nullptr);

    template <typename Value>
    void Set(const std::string &group, const std::string &name, const Value &value) {
        SetText(group, name, ValueText(value));
    }

    bool Flag(const std::string &group, const std::string &name);
    long long Number(const std::string &group, const std::string &name);
    const std::string &Text(const std::string &group, const std::string &name);

    /// Times count from the start of the reaction. A new start of the same command ends them.
    void After(std::chrono::milliseconds time, std::function<void()> work);

private:
    PropertyEntry &At(const std::string &group, const std::string &name);
    void SetText(const std::string &group, const std::string &name, std::string value);

    Simulator &simulator;
    const std::string component;
};
