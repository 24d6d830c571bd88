#include "framework/KQLanguageSupport.h"

#include "framework/DisplayPreferences.h"

KQLanguageSupport::KQLanguageSupport(std::shared_ptr<DisplayPreferences> displayPreferences,
                                     QObject *parent)
    : QObject(parent), preferences(std::move(displayPreferences)),
      translator(preferences->language->GetValue(), nullptr) {}

QString KQLanguageSupport::currentLanguage() const {
    return translator.SupportedLanguages().value(translator.CurrentLanguageIndex());
}

void KQLanguageSupport::setCurrentLanguageIndex(uint index) {
    StoreLanguage(translator.SwitchLanguage(static_cast<unsigned char>(index)));
}

void KQLanguageSupport::changePrinterLanguage(const QString &newLanguage) {
    if (!newLanguage.isEmpty())
        StoreLanguage(translator.SwitchLanguage(newLanguage.toStdString()));
}

void KQLanguageSupport::StoreLanguage(const std::string &baseName) {
    if (!baseName.empty())
        preferences->language->SetValue(baseName);
    emit currentLanguageChanged();
    emit currentLanguageIsEnglishChanged();
}

bool KQLanguageSupport::currentLanguageIsEnglish() const {
    return preferences->language->GetValue() == DisplayPreferences::LanguageDefaultEnglish;
}

QString KQLanguageSupport::activeVirtualKbLocales() const {
    return QString::fromStdString(preferences->virtualKeyboardLocales->GetValue());
}

void KQLanguageSupport::setActiveVirtualKbLocales(const QString &value) {
    preferences->virtualKeyboardLocales->SetValue(value.toStdString());
    emit activeVirtualKbLocalesChanged();
}

#include "moc_KQLanguageSupport.cpp"
