#pragma once

#include <QHash>
#include <QLocale>
#include <QStringList>
#include <QTranslator>

#include <atomic>
#include <list>
#include <memory>
#include <vector>

/// The languages of the screen, and the catalogues of the one in use. A language is stored by its
/// base name: the name of its catalogue without ".qm".
class KQTranslator : public QObject {
    Q_OBJECT

public:
    KQTranslator(const std::string &baseName, QObject *parent);

    /// 255 without a language.
    unsigned char CurrentLanguageIndex() const { return currentIndex; }
    QStringList SupportedLanguages() const { return names; }

    /// Gives the base name that holds afterwards.
    std::string SwitchLanguage(unsigned char index);
    /// Empty when there is no such language; the present one then stays.
    std::string SwitchLanguage(const std::string &baseName);

    /// Today in the current language.
    QString LocalizedDate() const;
    bool LocalizedDateHasMonthFirst() const;
    /// The month, from 1, of this year.
    QString LocalizedMonth(unsigned char month, const QString &format) const;

    // Empty for what is not in the table.
    QString GetVirtualKeyboardLocale(int index) const;
    QString GetVirtualKeyboardLocale(const QString &name) const;
    QString GetVirtualKeyboardLanguageDisplay(const QString &keyboardLocale) const;

private:
    struct LanguageInfo {
        QString file; ///< empty for the language of the source texts
        QString keyboardLocale;
    };

    /// Keeps the file in memory: one that is replaced while it is in use would end the program.
    struct Catalogue {
        QByteArray content;
        QTranslator translator;
    };

    void ReadLanguages();
    QLocale BuildLocale() const;
    /// The catalogues of the current language. Sets its base name.
    QStringList QmFilesList();

    QHash<QString, LanguageInfo> languages; ///< by display name
    QStringList names;                      ///< in the order of the table
    const std::list<std::string> folders;
    std::vector<std::unique_ptr<Catalogue>> catalogues;
    std::atomic<unsigned char> currentIndex = 255; ///< the connection thread reads it too
    QString currentBaseName;
};
