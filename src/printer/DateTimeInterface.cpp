#include "printer/DateTimeInterface.h"

void DateTimeInterface::SetDateTime(DateTime dateTime) const {
    std::string text = std::to_string(dateTime.day);
    for (const int number : {dateTime.month + 1, int(dateTime.year), int(dateTime.hour),
                             int(dateTime.min), int(dateTime.sec)})
        text += ':' + std::to_string(number);
    Send(SystemManager::General::SetSystemDateTime, text);
}
