/*
 * Turns one record of a multi-tag reading into lines of text for QML. The translated and the raw
 * form share one loop and differ only in the function that turns each name into text.
 */
#include "rfid/KQRfidReadShowInterface.h"

QString KQRfidReadShowInterface::Record(uint index, QString (*translate)(const char *)) const {
    static constexpr char Unknown[] = QT_TR_NOOP("Unknown");
    const auto readShow = model.Get();
    QString text;
    // Without a model the text stays empty, so QML needs no check of its own.
    if (readShow)
        for (const auto &[name, value] : readShow->GetTagFileDataRecord(index))
            text += translate(name.c_str()) + ": " +
                    (value == Unknown ? translate(Unknown) : QString::fromStdString(value)) + "\n";
    return text;
}

QString KQRfidReadShowInterface::getReadAndShowRecord(uint index) const {
    return Record(index, [](const char *text) { return tr(text); });
}

QString KQRfidReadShowInterface::getReadAndShowRecordRaw(uint index) const {
    return Record(index, [](const char *text) { return QString::fromUtf8(text); });
}

#include "moc_KQRfidReadShowInterface.cpp"
