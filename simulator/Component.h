#pragma once

#include "simulator/Simulator.h"
#include "simulator/ValueText.h"

#include <type_traits>

/// What reactions see of one component of the printer. What this printer's features lack can be set
/// and never shows; a name that no printer has is a mistake in the reaction and ends the program.
class Component {
public:
    Component(Simulator &simulator, std::string name);

    /// What happens when a client sets the property; of a command when it sets "true". The reaction
    /// takes this component if it wants it, and then, if it can fail, whether it succeeds. A
    /// command that cannot fail is refused where it ought to.
    template <typename Reaction>
    void On(const std::string &group, const std::string &name, Reaction reaction) {
        constexpr bool ownFailure =
            std::is_invocable_v<Reaction, Component &, bool> || std::is_invocable_v<Reaction, bool>;
        Register(group, name, ownFailure,
                 [this, reaction = std::move(reaction)](bool succeeds) mutable {
                     if constexpr (std::is_invocable_v<Reaction, Component &, bool>)
                         reaction(*this, succeeds);
                     else if constexpr (std::is_invocable_v<Reaction, bool>)
                         reaction(succeeds);
                     else if constexpr (std::is_invocable_v<Reaction, Component &>)
                         reaction(*this);
                     else
                         reaction();
                 });
    }

    /// Times count from the start of the reaction. A new start of the same command ends them; with
    /// an owner, only the owner's end does.
    void After(std::chrono::milliseconds time, std::function<void()> work,
               QObject *owner = nullptr);

    template <typename Value>
    void Set(const std::string &group, const std::string &name, const Value &value) {
        SetText(group, name, ValueText(value));
    }
    /// As a client sets it: its reaction follows.
    template <typename Value>
    void Order(const std::string &group, const std::string &name, const Value &value) {
        simulator.Order(At(group, name), ValueText(value));
    }
    /// The value outlives the simulator.
    void Keep(const std::string &group, const std::string &name) {
        simulator.Keep(At(group, name));
    }
    /// True for this time, then false.
    void Pulse(const std::string &group, const std::string &name, std::chrono::milliseconds time);
    void Increase(const std::string &group, const std::string &name, long long by = 1);
    /// Back to the value that a new printer has.
    void Reset(const std::string &group, const std::string &name);

    /// Adds a property that the table does not have.
    template <typename Value>
    void Offer(const std::string &group, const std::string &name, const std::string &type,
               const Value &value) {
        OfferText(group, name, type, ValueText(value));
    }

    /// Adds the properties that the table has for a placeholder, such as "SSID <i>".
    void OfferGroup(const std::string &placeholder, const std::string &group);
    void Withdraw(const std::string &group, const std::string &name);
    void WithdrawGroup(const std::string &group);
    /// Whether this printer has it, or the application has published it.
    bool IsOffered(const std::string &group, const std::string &name);

    /// Whether no failure was chosen for it.
    bool Succeeds(const std::string &group, const std::string &name) {
        return At(group, name).outcome < Outcome::Refusal;
    }

    bool Flag(const std::string &group, const std::string &name);
    long long Number(const std::string &group, const std::string &name);
    const std::string &Text(const std::string &group, const std::string &name);

private:
    PropertyEntry &At(const std::string &group, const std::string &name);
    void Register(const std::string &group, const std::string &name, bool ownFailure,
                  std::function<void(bool)> reaction);
    void OfferText(const std::string &group, const std::string &name, const std::string &type,
                   const std::string &value);
    void SetText(const std::string &group, const std::string &name, std::string value);

    Simulator &simulator;
    const std::string component;
};
