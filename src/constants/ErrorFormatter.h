#pragma once

#include <string>

/// The words in an error's property and in its message.
namespace ErrorFormatter {
// States. Any other word is the user's response.
inline const std::string ErrorActive = "Active";
inline const std::string ErrorInactive = "Inactive";
inline const std::string Reactivate = "Reactivate";
inline const std::string ResponseError = "ResponseError";

inline const std::string OK = "OK";
inline const std::string Cancel = "Cancel";
inline const std::string Yes = "Yes";
inline const std::string No = "No";
inline const std::string Confirm = "Confirm";

// Sets of buttons.
inline const std::string OKButton = OK;
inline const std::string CancelButton = Cancel;
inline const std::string ConfirmButton = Confirm;
inline const std::string OKCancelButtons = OK + Cancel;
inline const std::string ConfirmCancelButtons = Confirm + Cancel;
inline const std::string YesNoButtons = Yes + No;
inline const std::string OKButtonWithResponse = OK + "!";
inline const std::string NoButtons;

inline const std::string ErrorIcon = "ErrorIcon";
inline const std::string WarningIcon = "WarningIcon";
inline const std::string QuestionIcon = "QuestionIcon";
inline const std::string InfoIcon = "InfoIcon";
} // namespace ErrorFormatter
