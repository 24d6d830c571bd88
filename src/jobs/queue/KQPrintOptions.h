#pragma once

#include "engine/PrintJobOptions.h"
#include "property/Mirror.h"

/// An option for QML: type, QML name and its name among the options.
#define KQ_OPTION(Type, name, Option) KQ_OPTION_TEXT(Type, name, Get##Option, Set##Option)
#define KQ_OPTION_TEXT(Type, name, Getter, Setter)                                                 \
    Q_PROPERTY(Type name READ name WRITE Write_##name NOTIFY name##Changed)                        \
public:                                                                                            \
    Type name() const { return Mirror::Convert<Type>(options.Getter()); }                          \
    void Write_##name(const Type &value) {                                                         \
        options.Setter(Mirror::Convert<std::remove_cvref_t<decltype(options.Getter())>>(value));   \
        Q_EMIT name##Changed();                                                                    \
    }                                                                                              \
    Q_SIGNAL void name##Changed();                                                                 \
                                                                                                   \
private:

/// How the open design is to be printed. What the user chooses here counts once it is handed over
/// with updatePrintOptions.
class KQPrintOptions : public QObject {
    Q_OBJECT
    KQ_OPTION(int, printCopies, PrintCopies)
    KQ_OPTION(bool, isCollated, IsCollated)
    KQ_OPTION(bool, useRange, UseRange)
    KQ_OPTION_TEXT(QString, printRange, GetPrintRangesAsString, SetPrintRange)
    KQ_OPTION(bool, isMirrorPrint, MirrorPrint)
    KQ_OPTION(bool, isReversePrint, ReversePrint)
    KQ_OPTION(bool, isReverseOrder, ReverseOrder)
    KQ_OPTION(int, cutOptions, CutOption)
    KQ_OPTION(int, sideToPrint, SideToPrint)
    KQ_OPTION(bool, isLockPrintCopies, LockPrintCopies)
    KQ_OPTION(bool, isLockPrintSorting, LockPrintSorting)
    KQ_OPTION(bool, isLockPageLayout, LockPageLayout)

public:
    using QObject::QObject;

    /// Takes the options of the open design.
    Q_INVOKABLE void refreshAllPrintOptions();
    Q_INVOKABLE bool isRangeValid(const QString &range) const;
    Q_INVOKABLE void updatePrintOptions();
    /// Keeps the options of the open design with the job that lies beside the file, where the
    /// spooler reads them. They count for each print that is still to be drawn, also for one
    /// ordered before: for the next one alone, updatePrintOptions is enough. False when they cannot
    /// be stored, as on a locked stick: then they count for the next one alone.
    Q_INVOKABLE bool savePrintOptions(const QString &designPath);

private:
    PrintEngine::Printing::PrintJobOptions options;
};
