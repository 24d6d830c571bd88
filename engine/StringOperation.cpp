#include "engine/StringOperation.h"

#include <QString>

std::wstring StringOperation::WStringFromUtf8(std::string_view text) {
    return QString::fromUtf8(QByteArrayView(text)).toStdWString();
}

std::string StringOperation::WStringToUtf8(const std::wstring &text) {
    return QString::fromStdWString(text).toStdString();
}

std::string StringOperation::ToUTF8(const std::u16string &text) {
    return QString::fromStdU16String(text).toStdString();
}

std::wstring StringOperation::ToLower(const std::wstring &text) {
    return QString::fromStdWString(text).toLower().toStdWString();
}

bool StringOperation::IsNumber(std::string_view text) {
    return !text.empty() && text.find_first_not_of("0123456789") == text.npos;
}

std::vector<std::string> StringOperation::SplitString(std::string_view text, char delimiter) {
    std::vector<std::string> fields;
    for (;;) {
        const auto end = text.find(delimiter);
        fields.emplace_back(text.substr(0, end));
        if (end == text.npos)
            return fields;
        text.remove_prefix(end + 1);
    }
}
