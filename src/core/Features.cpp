#include "core/Features.h"

#include "common/FeatureCondition.h"
#include "core/platform/RapidJsonFileReader.h"
#include "engine/FileOperation.h"
#include "engine/StringOperation.h"
#include "property/AppSettings.h"

#include <QDebug>

#include <algorithm>

const Features *Features::GetInstance() {
    static const Features instance;
    return &instance;
}

Features::Features() {
    AddFeaturesFromFile(AppSettings::SystemFeaturesFilePath());
    AddFeaturesFromFile(AppSettings::SystemFeaturesFolder() + L"/DiagnosticSystemFeatures.json");
}

void Features::AddFeaturesFromFile(const std::wstring &path) {
    ZekoJsonFileReader reader(StringOperation::WStringToUtf8(path));
    if (reader.HasParseError() && FileOperation::Exists(path))
        qWarning().noquote() << "Cannot read" << QString::fromStdWString(path);
    std::ranges::move(reader.ReadStringArray(reader.GetJsonDocument(), "features"),
                      std::back_inserter(names));
}

bool Features::Exists(std::string_view name) const {
    return std::ranges::find(names, name) != names.end();
}

bool Features::Meet(std::string_view condition) const {
    return MeetsFeatures(condition, [this](std::string_view feature) { return Exists(feature); });
}
