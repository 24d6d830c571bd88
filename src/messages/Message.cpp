/*
 * Copies the parameter values in and out under one lock, so readers get a complete set.
 */
#include "messages/Message.h"

std::vector<std::string> Message::GetParameterValues() const {
    const std::lock_guard lock(valuesMutex);
    return parameterValues;
}

void Message::SetMessageValues(const std::vector<std::string> &values) {
    const std::lock_guard lock(valuesMutex);
    parameterValues = values;
}
