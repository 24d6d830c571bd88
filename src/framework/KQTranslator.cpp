#include "framework/KQTranslator.h"

#include "FeatureNames.h"
#include "common/JsonMember.h"
#include "common/OpenRegular.h"
#include "common/ParseJson.h"
#include "core/Features.h"
#include "engine/StringOperation.h"
#include "engine/TimeUtilities.h"
#include "property/AppSettings.h"

#include <QCoreApplication>
#include <QDateTime>
#include <QFileInfo>
#include <QTextStream>

static const QString DefaultLanguage = "english";
static const QString LanguageBinaryFileExtension = ".qm";

/// Without external apps their texts do not count either.
static std::list<std::string> TranslationFolders() {
    std::list<std::string> folders = AppSettings::GetInstance()->LanguageFilePathList();
    if (Features::GetInstance()->Exists(FeatureNames::noExternalApps))
        folders.remove_if([](const std::string &folder) {
            return AppSettings::IsExternalAppPath(StringOperation::WStringFromUtf8(folder));
        });
    return folders;
}

KQTranslator::KQTranslator(const std::string &baseName, QObject *parent)
    : QObject(parent), folders(TranslationFolders()) {
    ReadLanguages();
    SwitchLanguage(baseName);
}

void KQTranslator::ReadLanguages() {
    QFile file(QString::fromStdString(AppSettings::GetInstance()->LanguageJsonFilePath()) +
               "/languages.json");
    if (!file.open(QIODevice::ReadOnly))
        return;
    rapidjson::Document document;
    ParseJson(document, QTextStream(&file).readAll().toStdString());
    for (const auto &entry : JsonMember::Elements(document, "languages")) {
        const auto read = [&entry](const char *key) {
            const std::string_view text = JsonMember::Text(entry, key);
            return QString::fromUtf8(text.data(), static_cast<qsizetype>(text.size()));
        };
        const QString name = read("name");
        languages[name] = {read("file"), read("kb_locale_code")};
        names.append(name);
    }
}

std::string KQTranslator::SwitchLanguage(unsigned char index) {
    if (index < languages.size() && index != currentIndex) {
        catalogues.clear();
        currentIndex = index;
        for (const QString &path : QmFilesList()) {
            QFile file(path);
            if (!OpenRegular(file))
                continue;
            auto catalogue = std::make_unique<Catalogue>();
            const QByteArray &content = catalogue->content = file.readAll();
            if (catalogue->translator.load(reinterpret_cast<const uchar *>(content.data()),
                                           static_cast<int>(content.size()),
                                           QFileInfo(path).path()) &&
                QCoreApplication::installTranslator(&catalogue->translator))
                catalogues.push_back(std::move(catalogue));
        }
    }
    return currentBaseName.toStdString();
}

std::string KQTranslator::SwitchLanguage(const std::string &baseName) {
    if (baseName.empty())
        return {};
    const QString wanted = QString::fromStdString(baseName);
    if (wanted == DefaultLanguage)
        return SwitchLanguage(static_cast<unsigned char>(0));
    for (int index = 0; index < names.size(); ++index)
        if (languages.value(names[index]).file == wanted + LanguageBinaryFileExtension)
            return SwitchLanguage(static_cast<unsigned char>(index));
    return {};
}

QStringList KQTranslator::QmFilesList() {
    const QString file = languages.value(names[currentIndex]).file;
    currentBaseName = DefaultLanguage;
    if (file.isEmpty())
        return {};
    currentBaseName = file;
    currentBaseName.chop(LanguageBinaryFileExtension.size()); // a name may be shorter
    QStringList paths;
    for (const std::string &folder : folders)
        if (const QString path = QString::fromStdString(folder) + "/" + file; QFile::exists(path))
            paths.append(path);
    return paths;
}

QLocale KQTranslator::BuildLocale() const {
    return QLocale(GetVirtualKeyboardLocale(currentIndex));
}

QString KQTranslator::LocalizedDate() const {
    return BuildLocale().toString(TimeUtilities::Now(), LocalizedDateHasMonthFirst()
                                                            ? "dddd, MMM dd, yyyy"
                                                            : "dddd, dd MMM, yyyy");
}

bool KQTranslator::LocalizedDateHasMonthFirst() const {
    return currentBaseName == DefaultLanguage || currentBaseName == "simchinese" ||
           currentBaseName == "tradchinese";
}

QString KQTranslator::LocalizedMonth(unsigned char month, const QString &format) const {
    return BuildLocale().toString(QDate(TimeUtilities::Now().date().year(), month, 1), format);
}

QString KQTranslator::GetVirtualKeyboardLocale(int index) const {
    return GetVirtualKeyboardLocale(names.value(index));
}

QString KQTranslator::GetVirtualKeyboardLocale(const QString &name) const {
    return languages.value(name).keyboardLocale;
}

QString KQTranslator::GetVirtualKeyboardLanguageDisplay(const QString &keyboardLocale) const {
    for (const QString &name : names)
        if (languages[name].keyboardLocale == keyboardLocale)
            return name;
    return {};
}

#include "moc_KQTranslator.cpp"
