#pragma once

#include "property/Mirror.h"
#include "teststrips/PrinterConfigurationTestStrip.h"
#include "teststrips/StripRows.h"
#include "teststrips/TestStripString.h"
#include "teststrips/ZPLPrintJob.h"

/// The strip with the printer's settings. The page shows the same in the user's language.
class KQPrinterConfigurationTestStrip : public QObject, public ZPLPrintJob {
    Q_OBJECT
    KQ_MODEL(KQPrinterConfigurationTestStrip, PrinterConfigurationTestStrip)
    KQ_MIRROR(bool, isPrinting, isPrinting)
    KQ_COMMAND(takeBack, TakeBack)
    KQ_COMMAND(lookUp, LookUp)
    KQ_WATCH(lookedUp, lookedUp)
    Q_PROPERTY(bool printheadAutoLiftDisabled READ printheadAutoLiftDisabled WRITE
                   setPrintheadAutoLiftDisabled)

public:
    using QObject::QObject;

    void BuildZPLScript() override;

    /// The page shows this row and tells the strip.
    bool printheadAutoLiftDisabled() const;
    void setPrintheadAutoLiftDisabled(bool disabled);

    Q_INVOKABLE QString getSystemDateTime() const;
    Q_INVOKABLE QString getProductName() const;
    Q_INVOKABLE QString getFirmwareVersion() const;
    Q_INVOKABLE QString getSerialNumber() const;
    /// The strip prints what this gave last.
    Q_INVOKABLE QString getWrongLabel();

#define NO_GETTER(...)
#define GETTER(getter, ...)                                                                        \
    Q_INVOKABLE QString getter() const { return Value(#getter); }
#define LABEL(getter, text)                                                                        \
    Q_INVOKABLE QString getter() const {                                                           \
        return QString::fromStdString(Translated(TestStripString::text));                          \
    }
    STRIP_ROWS(NO_GETTER, NO_GETTER, NO_GETTER, GETTER)
    STRIP_LABELS(LABEL)
#undef NO_GETTER
#undef GETTER
#undef LABEL

public slots:
    void printStatus() { Print(model.Get()); }

signals:
    /// The getters may give something else now.
    void lookedUp();

private:
    /// A value with its unit.
    QString Value(const char *getter) const;
};
