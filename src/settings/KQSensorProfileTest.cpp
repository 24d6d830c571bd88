/*
 * Turns the file of sensor readings into numbers for QML: getPoints fetches the lines through
 * readCSV on each call and parses the first column.
 */
#include "settings/KQSensorProfileTest.h"

#include "common/RootPath.h"

#include <charconv>
#include <fstream>

static constexpr char LogFilename[] = "/Store/LabelProfileData.csv";

std::vector<std::string> KQSensorProfileTest::readCSV(const std::string &path) const {
    std::vector<std::string> lines;
    std::ifstream file(path);
    for (std::string line; std::getline(file, line);)
        lines.push_back(line);
    return lines;
}

QVariantList KQSensorProfileTest::getPoints() const {
    QVariantList points;
    for (const std::string &line : readCSV(RootPath(std::string(LogFilename)))) {
        // A blank line finds nothing, and the cap at its size keeps substr from throwing.
        std::size_t begin = std::min(line.find_first_not_of(" \t\v\f\r"), line.size());
        // std::from_chars takes no plus sign, so " +12,7" is read from the 1 and gives 12.
        if (line.substr(begin, 1) == "+")
            ++begin;
        // The reading is the first column. A line without one is none.
        int reading = 0;
        if (std::from_chars(&line[begin], line.data() + line.size(), reading).ec == std::errc())
            points += static_cast<uint>(reading);
    }
    return points;
}

#include "moc_KQSensorProfileTest.cpp"
