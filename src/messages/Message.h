#pragma once

#include <cstdint>
#include <mutex>
#include <string>
#include <vector>

/// How the host describes one user error. Texts are UTF-8.
struct ErrorInit {
    std::string title;
    std::string baseMessage;
    std::string remedy;
    std::string shortTitle;
    std::string buttonType;
    std::string iconType;
    std::uint8_t priority = 0; ///< a larger number is more urgent
    std::string propertyName;  ///< in the group PrinterError
    std::string extraText;
};

/// The texts of a user error. The printer may replace the parameter values while they are read.
class Message {
public:
    explicit Message(const ErrorInit &init) : init(init) {}
    virtual ~Message() = default;

    std::string GetTitle() const { return init.title; }
    std::string GetBaseMessage() const { return init.baseMessage; }
    std::string GetRemedy() const { return init.remedy; }
    std::string GetShortTitle() const { return init.shortTitle; }
    std::string GetButtonType() const { return init.buttonType; }
    std::string GetIconType() const { return init.iconType; }

    std::vector<std::string> GetParameterValues() const;
    void SetMessageValues(const std::vector<std::string> &values);

protected:
    const ErrorInit init;

private:
    mutable std::mutex valuesMutex;
    std::vector<std::string> parameterValues;
};
