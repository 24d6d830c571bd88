#pragma once

#include "teststrips/PrinterConfigurationTestStrip.h"

#include <QString>

#include <span>

/// In which language a value is written.
struct Words {
    std::string operator()(const QString &text) const;
    std::string operator()(const std::string &text) const {
        return operator()(QString::fromStdString(text));
    }
    std::string OnOff(bool on) const;

    bool translate;
};

/// Stands for a value that the printer does not have now.
inline const std::string NotAvailable = "---";

/// A line of the strip with the printer's settings.
struct ConfigurationLine {
    enum Kind { Section, Heading, Value };

    std::string UnitFor(const PrinterConfigurationTestStrip &strip) const;

    Kind kind;
    const char *getter; ///< of the page; empty for what only the strip shows
    const QString &label;
    std::string (*value)(const PrinterConfigurationTestStrip &strip, const Words &words);
    const char *unit; ///< as on a printer that measures in millimetres
};

/// In the order in which they print.
std::span<const ConfigurationLine> ConfigurationLines();
