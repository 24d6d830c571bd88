/*
 * Joins and splits the text of an error property and sorts state words into kinds. The tests
 * compare whole words, so the text must be split first: "Active|12" in one piece would count as an
 * answer of the user.
 */
#include "messages/ErrorFormatter.h"

#include "engine/StringOperation.h"

static constexpr char Separator = '|';

void ErrorFormatter::FormatErrorFromProperty(const std::string &text,
                                             std::vector<std::string> &fields) {
    fields = StringOperation::SplitString(text, Separator);
}

std::string ErrorFormatter::FormatErrorForProperty(const std::string &state,
                                                   const std::vector<std::string> &parameters) {
    std::string text = state;
    // The separator precedes each parameter: "Active" with "3" and "A4" gives "Active|3|A4". A
    // parameter must not contain the separator, since nothing escapes it.
    for (const std::string &parameter : parameters)
        text += Separator + parameter;
    return text;
}

bool ErrorFormatter::IsErrorPropertyActive(const std::string &state) {
    // Also true for Reactivate, ResponseError and the answers, so ErrorLink::StateOf asks this
    // last.
    return state != ErrorInactive;
}

bool ErrorFormatter::IsErrorPropertyReactivated(const std::string &state) {
    return state == Reactivate;
}

bool ErrorFormatter::StateIsUserResponse(const std::string &state) {
    return state != ErrorActive && state != ErrorInactive && state != ResponseError &&
           state != Reactivate;
}
