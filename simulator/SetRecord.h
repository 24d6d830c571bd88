#pragma once

#include "simulator/PropertyStore.h"

#include <QElapsedTimer>

#include <fstream>

/// Writes down every set that a client sends, so that two runs can be compared.
class SetRecord {
public:
    explicit SetRecord(const std::string &path);

    void Add(std::string_view client, const PropertyKey &key, std::string_view value);
    void Write();

private:
    QElapsedTimer clock;
    std::ofstream file;
    std::string lines;
};
