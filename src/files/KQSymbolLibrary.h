#pragma once

#include <QObject>

/// The symbols for labels, for QML. Each entry of the user's graphics folder is a category; its
/// files are symbols, and the user's own pictures among them.
class KQSymbolLibrary : public QObject {
    Q_OBJECT
    Q_PROPERTY(uint numCategories READ NumCategories)

public:
    using QObject::QObject;

    uint NumCategories() const;

    // Texts are empty outside the library.

    Q_INVOKABLE QString getCategoryName(int categoryIndex) const;
    Q_INVOKABLE uint getNumberOfSymbolsInCategory(const QString &categoryName) const;
    Q_INVOKABLE int getNumberOfCategories() const { return static_cast<int>(NumCategories()); }
    Q_INVOKABLE QString getSymbolName(const QString &categoryName, int symbolIndex) const;
    Q_INVOKABLE QString getSymbolFullPath(const QString &categoryName, int symbolIndex) const;
    Q_INVOKABLE bool isUserGraphic(const QString &categoryName, int symbolIndex) const;
};
