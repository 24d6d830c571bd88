/*
 * Holds the words that the printer, the error classes and the dialog exchange: states, answers,
 * button sets and icons, with the functions that build and read an error property's text. The
 * words are compared letter by letter, so a change here must be made on the other side too.
 */
#pragma once

#include <string>
#include <vector>

/// The text of an error property: a state word, then the error's parameters, separated by "|".
class ErrorFormatter {
public:
    // StateIsUserResponse lists these four words and takes any other for an answer. A new state
    // word must be added there as well.
    static inline const std::string ErrorActive = "Active";
    static inline const std::string ErrorInactive = "Inactive";
    static inline const std::string Reactivate = "Reactivate";
    // Counts as active in ErrorLink, so the error can be answered again.
    static inline const std::string ResponseError = "ResponseError";

    static inline const std::string OK = "OK";
    static inline const std::string Cancel = "Cancel";
    static inline const std::string Yes = "Yes";
    static inline const std::string No = "No";
    static inline const std::string Confirm = "Confirm";
    static inline const std::string Delete = "Delete";
    static inline const std::string Restart = "Restart";
    static inline const std::string PauseNow = "PauseNow";

    // Built from the words above when the program starts, so these lines must stay below them.
    static inline const std::string OKButton = OK;
    static inline const std::string CancelButton = Cancel;
    static inline const std::string ConfirmButton = Confirm;
    // Button sets are plain joins without a separator, here "OKCancel".
    static inline const std::string OKCancelButtons = OKButton + CancelButton;
    static inline const std::string ConfirmCancelButtons = ConfirmButton + CancelButton;
    static inline const std::string DeleteCancelButtons = Delete + CancelButton;
    static inline const std::string RestartCancelButtons = Restart + CancelButton;
    static inline const std::string YesNoButtons = Yes + No;
    // Becomes "OK!". KQMessagePresenter compares with it to tell the printer whether the OK button
    // is active.
    static inline const std::string OKButtonWithResponse = OKButton + "!";
    static inline const std::string NoButtons;

    static inline const std::string ErrorIcon = "ErrorIcon";
    static inline const std::string WarningIcon = "WarningIcon";
    static inline const std::string QuestionIcon = "QuestionIcon";
    static inline const std::string InfoIcon = "InfoIcon";
    static inline const std::string SuccessIcon = "SuccessIcon";

    /// The first field is the state word.
    static void FormatErrorFromProperty(const std::string &text, std::vector<std::string> &fields);
    // With an empty list the result is the state word alone.
    static std::string FormatErrorForProperty(const std::string &state,
                                              const std::vector<std::string> &parameters);

    static bool IsErrorPropertyActive(const std::string &state);
    static bool IsErrorPropertyReactivated(const std::string &state);
    /// Every word that is no state of the printer is an answer of the user.
    static bool StateIsUserResponse(const std::string &state);
};
