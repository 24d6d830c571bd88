/*
 * Lays out the printed list of the printer's devices and gives the page the same descriptions.
 * Private functions turn a DeviceListTestStrip into text for one device each; BuildZPLScript
 * places them in two columns, while the invokable getters pass them through Shown to get a
 * QString. Both ways share these functions, so a changed wording shows up on paper and on the
 * screen. While the script is built, y is the running vertical position, moved forward before each
 * row is drawn.
 */
#include "teststrips/KQDeviceListTestStrip.h"

using namespace TestStripString;

// The width is fixed text and just the resolution is read: 300 dots per inch give "4in/300dpi".
std::string KQDeviceListTestStrip::Printhead(const DeviceListTestStrip &strip) const {
    return "4in/" + std::to_string(strip.GetDotsPerInch()) + "dpi";
}

// For a missing device kind and active are ignored. The slashes come from the caller's kind, as in
// "/100baseTx/" between the texts for support and activity.
std::string KQDeviceListTestStrip::Device(bool supported, const std::string &kind,
                                          bool active) const {
    return supported
               ? Translated(ST_Support) + kind + Translated(active ? ST_active : ST_not_active)
               : Translated(ST_Not_Support);
}

std::string KQDeviceListTestStrip::Ethernet(const DeviceListTestStrip &strip) const {
    return Device(strip.GetEthnetIsSupported(), "/100baseTx/", strip.GetEthnetIsConnected());
}

std::string KQDeviceListTestStrip::Wifi(const DeviceListTestStrip &strip) const {
    return Device(strip.GetWifiIsSupported(), "/", strip.GetWifiIsConnected());
}

// Active means enabled here, whereas for Ethernet and Wi-Fi it means connected.
std::string KQDeviceListTestStrip::Bluetooth(const DeviceListTestStrip &strip) const {
    return Device(strip.GetBluetoothIsSupported(), "/", strip.GetBluetoothIsEnabled());
}

// Hands on references to the shared texts, still untranslated. A text returned here has to outlive
// the call, so a local QString would not do.
static const QString &AccessoryText(const DeviceListTestStrip &strip) {
    switch (strip.GetAccessoryType()) {
    case Accessory::TearBar:
        return ST_Tear_Bar;
    case Accessory::Cutter:
    case Accessory::PerforatingCutter:
        return CutterText(strip.GetCutterSubType());
    case Accessory::PeelModule:
        return ST_Peel_wo_Label_Taken_Sensor;
    case Accessory::PeelModuleWithSensor:
        return ST_Peel_with_Label_Taken_Sensor;
    default:
        return ST_unknown;
    }
}

std::string KQDeviceListTestStrip::Accessory(const DeviceListTestStrip &strip) const {
    return Translated(AccessoryText(strip));
}

void KQDeviceListTestStrip::BuildZPLScript() {
    // The model is dereferenced at once, so it has to be set before a strip is built.
    const auto strip = model.Get();
    BeginStrip(1280, *strip);
    AppendHeader(300, ST_Device_list, *strip);

    // Writes both columns at the current y; callers move y first.
    const auto append = [this](const std::string &name, const std::string &description) {
        AppendStringAt(50, y, name);
        AppendStringAt(350, y, description);
    };
    y += 120;
    append(Translated(ST_Name), Translated(ST_Description));
    y += 80;
    // Called after y has moved and before anything is drawn there, so that a page does not end in
    // the middle of a row.
    BreakPage();
    SetPostion(50, y);
    AppendHorizonalLine(1100, 3);

    for (const auto &[name, description] :
         {std::pair(ST_TPH, Printhead(*strip)), std::pair(ST_Ethernet, Ethernet(*strip)),
          std::pair(ST_Wi_FI, Wifi(*strip)), std::pair(ST_Bluetooth, Bluetooth(*strip))}) {
        y += 70;
        append(Translated(name), description);
    }
    // Raised before use, so the ports are labelled from "USB [1] " to "USB [4] ".
    int port = 0;
    for (const std::string &description : DeviceListTestStrip::GetUsbDeviceInfo()) {
        y += 70;
        BreakPage();
        append("USB [" + std::to_string(++port) + "] ", description);
    }
    y += 70;
    BreakPage();
    append(Translated(ST_Accessory), Accessory(*strip));

    // Comes after the last row, when no further page can begin.
    if (strip->IsCutterPresent())
        SetLastPagePrintModeCutter();
}

// The time is static and needs no model, so it does not go through Shown.
QString KQDeviceListTestStrip::getSystemDateTime() const {
    return QString::fromStdString(DeviceListTestStrip::GetDateTime());
}
QString KQDeviceListTestStrip::getProductName() const {
    return Shown(model.Get(), &TestStrip::GetProductName);
}
QString KQDeviceListTestStrip::getFirmwareVersion() const {
    return Shown(model.Get(), &TestStrip::GetFirmwareVersion);
}
QString KQDeviceListTestStrip::getSerialNumber() const {
    return Shown(model.Get(), &TestStrip::GetSerialNumber);
}
QString KQDeviceListTestStrip::getTPH() const {
    return Shown(model.Get(), [this](const auto &strip) { return Printhead(strip); });
}
QString KQDeviceListTestStrip::getEthernet() const {
    return Shown(model.Get(), [this](const auto &strip) { return Ethernet(strip); });
}
QString KQDeviceListTestStrip::getWifi() const {
    return Shown(model.Get(), [this](const auto &strip) { return Wifi(strip); });
}
QString KQDeviceListTestStrip::getBluetooth() const {
    return Shown(model.Get(), [this](const auto &strip) { return Bluetooth(strip); });
}
QString KQDeviceListTestStrip::getAccessory() const {
    return Shown(model.Get(), [this](const auto &strip) { return Accessory(strip); });
}

// Takes the same fixed list as the strip but leaves out the "USB [n]" labels.
QVariantList KQDeviceListTestStrip::getUsbList() const {
    QVariantList ports;
    for (const std::string &port : DeviceListTestStrip::GetUsbDeviceInfo())
        ports.append(QString::fromStdString(port));
    return ports;
}

#include "moc_KQDeviceListTestStrip.cpp"
