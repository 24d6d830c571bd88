#include "calibration/CalibrationValuesStore.h"

#include "common/JsonMember.h"
#include "engine/FileOperation.h"
#include "engine/VOXLServerAgent.h"
#include "properties/Application.h"

static constexpr std::string_view Tag_300DPI = " (300)", Tag_600DPI = " (600)";

std::shared_ptr<CalibrationValuesStore>
CalibrationValuesStore::Create(std::shared_ptr<PropertyManager> manager,
                               std::shared_ptr<VOXLServerAgent> client) {
    auto store = std::make_shared<CalibrationValuesStore>(std::move(manager), std::move(client));
    store->LoadCalibrationValuesFile();
    return store;
}

static std::string TextOf(const std::string &value) { return value; }
static std::string TextOf(auto value) { return std::to_string(value); }

/// The name of the test says for which resolution its property is.
static std::string_view TagOf(std::string_view property) {
    if (property.ends_with("In300DPI"))
        return Tag_300DPI;
    return property.ends_with("In600DPI") ? Tag_600DPI : std::string_view();
}

void CalibrationValuesStore::StoreCalibrationValue(const int &place, const std::string &test) {
    if (place < 0 || place >= static_cast<int>(properties.size()))
        return;
    const CalibrationProperty &property = properties[static_cast<std::size_t>(place)];
    const auto value = std::visit(
        [&](const auto &bound) {
            const std::string name = bound->GetName();
            return CalibrationValue{FirmwareDriver::General::DotsPerInch.component,
                                    name,
                                    bound->GetNameString(),
                                    bound->GetGroup(),
                                    static_cast<CalibrationValueType>(property.index()),
                                    TextOf(bound->GetValue()),
                                    test + std::string(TagOf(name))};
        },
        property);
    Refresh();
    UpdateCalibrationValue(value);
}

bool CalibrationValuesStore::IsCurrentLoadedDPITest(const std::string &test) const {
    const auto has = [&](std::string_view tag) { return test.find(tag) != std::string::npos; };
    return has(dotsPerInch->GetValue() == 300 ? Tag_300DPI : Tag_600DPI) ||
           (!has(Tag_300DPI) && !has(Tag_600DPI));
}

std::string CalibrationValuesStore::GetPropertyValueString(const std::string &component,
                                                           const std::string &group,
                                                           const std::string &name,
                                                           unsigned type) const {
    const auto text = [&]<typename P>(std::type_identity<P>) -> std::string {
        const auto held = IsConnected()
                              ? client->GetExternalProperty<P>(component, name, group).lock()
                              : std::shared_ptr<P>();
        return held ? TextOf(held->GetValue()) : std::string();
    };
    switch (static_cast<CalibrationValueType>(type)) {
    case CalibrationValueType::UInt32:
        return text(std::type_identity<UInt32Property>());
    case CalibrationValueType::Int32:
        return text(std::type_identity<Int32Property>());
    case CalibrationValueType::Text:
        return text(std::type_identity<StringProperty>());
    case CalibrationValueType::Bool:
        return text(std::type_identity<BoolProperty>());
    }
    return {};
}

bool CalibrationValuesStore::HoldsInPrinter(const rapidjson::Value &entry) const {
    const auto text = [&](const char *tag) { return std::string(JsonMember::Text(entry, tag)); };
    const std::string now = GetPropertyValueString(
        text(ComponentTag), text(GroupTag), text(NameTag),
        static_cast<unsigned>(std::strtoul(text(TypeTag).c_str(), nullptr, 10)));
    return !now.empty() && now == text(ValueTag);
}

QStringList CalibrationValuesStore::VerifyCalibrationValues() {
    const bool isWhole = Refresh();
    QStringList failures;
    if (!isWhole)
        failures += QString::fromStdString(FilePath());
    for (const rapidjson::Value &entry : Properties().GetArray()) {
        if (!entry.IsObject() || !entry.HasMember(NameTag) || !entry.HasMember(GroupTag) ||
            !entry.HasMember(ComponentTag))
            continue;
        const std::string test(JsonMember::Text(entry, TestTag));
        if (IsCurrentLoadedDPITest(test) && !HoldsInPrinter(entry))
            failures += QString::fromStdString(test);
    }

    bool passed = failures.isEmpty();
    if (passed) {
        passed = false;
        for (const auto &status : {status300, status600})
            if (IsConnected() && status->GetValue() == 1)
                passed = true;
            else
                failures += QString::fromStdString(status->GetNameString());
    }
    // Who hears of it may fetch the copy at once.
    if (passed)
        MoveStoreForDownload();
    Send(Application::ManufacturingDiagnostics::CalibrationValuesVerificationStatus,
         passed ? "Passed" : "Failed");
    return failures;
}
