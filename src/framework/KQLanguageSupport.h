#pragma once

#include "framework/KQTranslator.h"

class DisplayPreferences;

/// The language of the screen for QML. A text on the screen ends in "+
/// KQLanguageSupport.retranslate", which is empty and makes QML translate it anew after a switch.
class KQLanguageSupport : public QObject {
    Q_OBJECT
    Q_PROPERTY(QString currentLanguage READ currentLanguage NOTIFY currentLanguageChanged)
    Q_PROPERTY(QString retranslate READ retranslate NOTIFY currentLanguageChanged)
    Q_PROPERTY(uint currentLanguageIndex READ currentLanguageIndex WRITE setCurrentLanguageIndex
                   NOTIFY currentLanguageChanged)
    Q_PROPERTY(bool currentLanguageIsEnglish READ currentLanguageIsEnglish NOTIFY
                   currentLanguageIsEnglishChanged)
    Q_PROPERTY(QString activeVirtualKbLocales READ activeVirtualKbLocales WRITE
                   setActiveVirtualKbLocales NOTIFY activeVirtualKbLocalesChanged)

public:
    KQLanguageSupport(std::shared_ptr<DisplayPreferences> displayPreferences, QObject *parent);

    QString currentLanguage() const;
    QString retranslate() const { return {}; }
    uint currentLanguageIndex() const { return translator.CurrentLanguageIndex(); }
    void setCurrentLanguageIndex(uint index);
    bool currentLanguageIsEnglish() const;
    /// Locales joined by ",".
    QString activeVirtualKbLocales() const;
    void setActiveVirtualKbLocales(const QString &value);

    Q_INVOKABLE QStringList supportedLanguages() const { return translator.SupportedLanguages(); }
    Q_INVOKABLE QString localizedDate() const { return translator.LocalizedDate(); }
    Q_INVOKABLE bool localizedDateHasMonthFirst() const {
        return translator.LocalizedDateHasMonthFirst();
    }
    Q_INVOKABLE QString localizedMonth(uchar monthIndex, const QString &format) const {
        return translator.LocalizedMonth(monthIndex, format);
    }
    Q_INVOKABLE QString virtualKbLocale(int langIndex) const {
        return translator.GetVirtualKeyboardLocale(langIndex);
    }
    Q_INVOKABLE QString virtualKbLocale(const QString &language) const {
        return translator.GetVirtualKeyboardLocale(language);
    }
    Q_INVOKABLE QString virtualKbLanguageDisplay(const QString &locale) const {
        return translator.GetVirtualKeyboardLanguageDisplay(locale);
    }
    /// Takes the base name of the language. An unknown one changes nothing.
    Q_INVOKABLE void changePrinterLanguage(const QString &newLanguage);

signals:
    void currentLanguageChanged();
    void activeVirtualKbLocalesChanged();
    void currentLanguageIsEnglishChanged();

private:
    void StoreLanguage(const std::string &baseName);

    const std::shared_ptr<DisplayPreferences> preferences;
    KQTranslator translator;
};
