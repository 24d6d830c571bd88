/*
 * Turns the printer's message texts into the user's language and puts values in the places left
 * for them. UserMessage translates first and fills in afterwards, so the translation decides where
 * each value stands. Separately, the icon type of a message is turned into the name of its
 * severity.
 */
#include "app/ErrorText.h"

#include "FeatureNames.h"
#include "core/Features.h"
#include "models/ErrorFormatter.h"

#include <QCoreApplication>

#include <map>

// Translations have to keep this tag letter for letter, or the value has no place to go.
static constexpr QLatin1String ParameterTag("<Parameter>");

// Qt gives the text itself back where the context PrinterMessage has no translation for it.
QString ErrorText::TranslateString(const std::string &text) {
    return QCoreApplication::translate("PrinterMessage", text.c_str());
}

QString ErrorText::UserMessage(const std::string &text, const std::vector<std::string> &values) {
    QString message = TranslateString(text);
    ReplaceParametersInUserMessage(message, values);
    return message;
}

// A value without a translation, such as a number, comes back as it is on RFID printers too.
static QString Parameter(const std::string &value) {
    // The printer names RFID failures in English.
    if (Features::GetInstance()->Exists(FeatureNames::rfidEncoderSupport))
        return QCoreApplication::translate("RfidErrorMessage", value.c_str());
    return QString::fromStdString(value);
}

// Values are used up in the order of the tags: two tags with the single value 3 become 3 and [No
// Data], while surplus values are ignored. The loop ends because the values run out and [No Data]
// holds no tag.
void ErrorText::ReplaceParametersInUserMessage(QString &text,
                                               const std::vector<std::string> &values) {
    auto value = values.begin();
    for (qsizetype place; (place = text.indexOf(ParameterTag)) >= 0;)
        text.replace(place, ParameterTag.size(),
                     value == values.end() ? QString("[No Data]") : Parameter(*value++));
}

std::string ErrorText::IconTypeToSeverity(const std::string &iconType) {
    static const std::map<std::string, std::string> severities{
        {ErrorFormatter::ErrorIcon, "Error"},
        {ErrorFormatter::WarningIcon, "Warning"},
        {ErrorFormatter::QuestionIcon, "Question"},
        {ErrorFormatter::InfoIcon, "Info"}};
    const auto severity = severities.find(iconType);
    // An unknown icon type gives an empty text, not an error.
    return severity == severities.end() ? std::string() : severity->second;
}
