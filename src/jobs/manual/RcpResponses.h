#pragma once

#include <string>

/// The answers of the remote-control protocol.
namespace RcpResponses {
inline const std::string ResponseOK = "OK";
inline const std::string ResponseOKWithData = "OK: ";
inline const std::string ResponsePrintWrapOK = "PrintWrapOK";
inline const std::string ResponseClosed = "Closed";
inline const std::string ResponseNull = "NULL";
inline const std::string ResponseError = "Error";
inline const std::string ResponseInvalidCommand = "Error: Invalid Command";
inline const std::string ResponseNoFile = "Error: No valid print file is open";
inline const std::string ResponseNotFound = "Error: Not Found";
inline const std::string ResponseSystemError = "Error: System Error";
inline const std::string ResponseOutOfRange = "Error: Out of Range";
inline const std::string ResponseFileNotFound = "Error: File Not Found";
inline const std::string ResponseInvalidParameter = "Error: Invalid Parameter";
inline const std::string ResponseNotInLoadState = "Error: Printer not in load state";
inline const std::string ResponseNotInOnlineState = "Error: Printer not in online state";
inline const std::string ResponseNotOnRunApp = "Error: Printer is not on the Run app";
inline const std::string ResponseNotRecognized = "System Error: Command Not Recognized";
inline const std::string ResponseNotReady = "System Error: Not ready";
inline const std::string ResponseOverTemp = "System Error: Print Head Too Hot";
inline const std::string ResponseUnderTemp = "System Error: Print Head Too Cold";
inline const std::string ResponseSupplyOut = "System Error: Supply Out";
inline const std::string ResponseSupplyEmpty = "System Error: Supply Empty";
inline const std::string ResponseSupplyInvalid = "System Error: Invalid Supply";
inline const std::string ResponseSupplyCellError =
    "System Error: Labels are not Present or Bad Touch Cell";
inline const std::string ResponseRibbonOut = "System Error: Ribbon Out";
inline const std::string ResponseDoorOpen = "System Error: Door is Open";
inline const std::string ResponseWrapperFailedHome = "System Error: Wrapper Not in Position";
inline const std::string ResponseTiltFailedHome = "System Error: Print Head is Open";
inline const std::string ResponseShuttleFailedHome = "System Error: Slide Not in Position";
inline const std::string ResponseStartOfLabels = "Warning: Start of Labels Reached";
inline const std::string ResponseEndOfLabels = "Warning: End of Labels Reached";
} // namespace RcpResponses
