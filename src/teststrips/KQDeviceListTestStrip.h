/*
 * Offers the device strip to QML: printDeviceList hands the current model to Print, and
 * BuildZPLScript supplies the content for the job. The page reads descriptions through the plain
 * getters and their captions through the getString ones. Both rest on Translated and on the
 * private functions that the strip itself uses. QObject has to stay the first base class, as moc
 * requires.
 */
#pragma once

#include "property/Mirror.h"
#include "teststrips/DeviceListTestStrip.h"
#include "teststrips/TestStripString.h"
#include "teststrips/ZPLPrintJob.h"

#include <QVariantList>

/// The strip with the printer's devices, and its texts for the page.
class KQDeviceListTestStrip : public QObject, public ZPLPrintJob {
    Q_OBJECT
    KQ_MODEL(KQDeviceListTestStrip, DeviceListTestStrip)
    KQ_MIRROR(bool, isPrinting, isPrinting)
    KQ_COMMAND(takeBack, TakeBack)

public:
    using QObject::QObject;

    // Reads the model afresh, so the strip shows the values held when it is built and not those
    // the page displayed.
    void BuildZPLScript() override;

    Q_INVOKABLE QString getSystemDateTime() const;
    Q_INVOKABLE QString getProductName() const;
    Q_INVOKABLE QString getFirmwareVersion() const;
    Q_INVOKABLE QString getSerialNumber() const;
    Q_INVOKABLE QString getTPH() const;
    Q_INVOKABLE QString getEthernet() const;
    Q_INVOKABLE QString getWifi() const;
    Q_INVOKABLE QString getBluetooth() const;
    Q_INVOKABLE QString getAccessory() const;
    Q_INVOKABLE QVariantList getUsbList() const;
    // The captions need no model, so they can be shown before one is set.
    Q_INVOKABLE QString getStringTPH() const { return getString(TestStripString::ST_TPH); }
    Q_INVOKABLE QString getStringEthernet() const {
        return getString(TestStripString::ST_Ethernet);
    }
    Q_INVOKABLE QString getStringWifi() const { return getString(TestStripString::ST_Wi_FI); }
    Q_INVOKABLE QString getStringBluetooth() const {
        return getString(TestStripString::ST_Bluetooth);
    }
    Q_INVOKABLE QString getStringAccessory() const {
        return getString(TestStripString::ST_Accessory);
    }

public slots:
    void printDeviceList() { Print(model.Get()); }

private:
    QString getString(const QString &text) const {
        return QString::fromStdString(Translated(text));
    }

    // These take the strip as an argument, so one build of the script describes a single model
    // throughout, even if the property is given another meanwhile.
    std::string Printhead(const DeviceListTestStrip &strip) const;
    std::string Ethernet(const DeviceListTestStrip &strip) const;
    std::string Wifi(const DeviceListTestStrip &strip) const;
    std::string Bluetooth(const DeviceListTestStrip &strip) const;
    std::string Accessory(const DeviceListTestStrip &strip) const;
    std::string Device(bool supported, const std::string &kind, bool active) const;
};
