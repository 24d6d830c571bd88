#pragma once

#include <QObject>

/// What QML asks about the rows of a list. Outside the list the answers are empty.
class KQFileListerFileEntry : public QObject {
    Q_OBJECT

public:
    using QObject::QObject;

    Q_INVOKABLE virtual QString fileNameAt(int i) = 0;
    Q_INVOKABLE virtual QString creationDateAt(int i) = 0;
    /// Whether the file can't be chosen or deleted.
    Q_INVOKABLE virtual bool locked(int) { return false; }
    Q_INVOKABLE virtual bool selected(int i) = 0;
    Q_INVOKABLE virtual QString thumbnailAt(int) { return {}; }
    Q_INVOKABLE virtual uint selectedItemsCount() = 0;
    Q_INVOKABLE virtual QString fileNameAtFirstSelection() = 0;
    /// -1 when nothing is selected.
    Q_INVOKABLE virtual int fileIndexAtFirstSelection() = 0;
};
