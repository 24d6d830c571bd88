/*
 * Makes the readable text of an error: the host's text is translated first, then its tags are
 * filled with the printer's values.
 */
#include "messages/ErrorText.h"

#include "FeatureNames.h"
#include "core/Features.h"
#include "rfid/RfidErrorMessageMap.h"

#include <QCoreApplication>

static constexpr QLatin1String ParameterTag("<Parameter>");

QString ErrorText::TranslateString(const std::string &text) {
    return QCoreApplication::translate("PrinterMessage", text.c_str());
}

// Qt returns the source text when it finds no translation, so values such as numbers pass
// unchanged.
static QString Parameter(const std::string &value) {
    // The printer names RFID failures in English.
    if (Features::GetInstance()->Exists(FeatureNames::rfidEncoderSupport))
        return QCoreApplication::translate(rfid_error::DefaultContext, value.c_str());
    return QString::fromStdString(value);
}

static void ReplaceParametersInUserMessage(QString &text, const std::vector<std::string> &values) {
    auto value = values.begin();
    // Fills the tags from left to right: "Tray <Parameter> of <Parameter>" with the single value
    // "3" becomes "Tray 3 of [No Data]". Values beyond the last tag are ignored.
    for (qsizetype place; (place = text.indexOf(ParameterTag)) >= 0;)
        text.replace(place, ParameterTag.size(),
                     value == values.end() ? QString("[No Data]") : Parameter(*value++));
}

QString ErrorText::UserMessage(const std::string &text, const std::vector<std::string> &values) {
    // Translation comes before the filling, because the translations are looked up by the text
    // that still has its tags.
    QString message = TranslateString(text);
    ReplaceParametersInUserMessage(message, values);
    return message;
}
