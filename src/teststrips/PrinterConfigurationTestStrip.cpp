/*
 * Holds the parts of the settings model that do more than read one value. LookUp queues a task
 * that subscribes to the properties listed in Asked, one after another, and then sets lookedUp to
 * announce that the getters may have new answers.
 */
#include "teststrips/PrinterConfigurationTestStrip.h"

#include "engine/VOXLServerAgent.h"

#include <tuple>

std::shared_ptr<PrinterConfigurationTestStrip>
PrinterConfigurationTestStrip::Create(const std::shared_ptr<PropertyManager> &manager,
                                      const std::shared_ptr<VOXLServerAgent> &client,
                                      const std::shared_ptr<MediaModel> &media,
                                      const std::shared_ptr<PrintPositionInterface> &position,
                                      const std::shared_ptr<ZPLPrintJobInterface> &sender) {
    // The constructor is private, so std::make_shared could not reach it.
    return TaskQueue::Hold(
        new PrinterConfigurationTestStrip(manager, client, media, position, sender));
}

/// What the printer is asked for. One that it lacks costs seconds.
static auto Asked() {
    namespace General = FirmwareDriver::General;
    namespace Labels = FirmwareDriver::SubstratePrinterProperties;
    namespace Network = NetworkConfigManager;
    // A tuple, because the rows have different value types.
    return std::tuple{
        FirmwareDriver::ProductInfo::ComponentVersion,
        General::UserPrintSpeedInMilsPerSec,
        General::UserPrintheadPressure,
        General::PrintheadMaintenanceReminderInterval,
        General::CutterMaintenanceReminderInterval,
        General::SleepTimeOnAcPower,
        FirmwareDriver::AccessoryProperties::EndCutterSubType,
        Labels::SubstratePartNumber,
        Labels::SubstrateHeight,
        Labels::SubstrateIsContinuous,
        Labels::SubstrateIsStriped,
        JobHandler::General::SubstrateCutPosition,
        JobHandler::PrintOperations::PathToStoredJobs,
        JobHandler::PrintOperations::InternalPathToStoredJobs,
        ZplHost::PrintOperations::ZPLEmulatedDpi,
        Network::General::HostName,
        Network::PrintOperations::PrintJobRequestPortNumber,
    };
}

void PrinterConfigurationTestStrip::LookUp() {
    if (!client)
        return;
    tasks.Post([this] {
        const auto ask = [this]<typename P>(const PropertyRow<P> &row) {
            // Checked before each request, since one can last until its timeout: a stop takes
            // effect at the next row. Rows whose feature the printer lacks are skipped to save
            // that wait.
            if (!tasks.Stopping().stop_requested() && Features::GetInstance()->Meet(row.feature))
                client->SubscribeToProperty<P>(
                    row.component, row.group, row.name,
                    AppSettings::GetInstance()->ExternalPropertySubscriptionTimeoutMS());
        };
        std::apply([&](const auto &...rows) { (ask(rows), ...); }, Asked());
        // Also reached after a stop, when the remaining rows were skipped.
        lookedUp->SetValue(true);
    });
}

// Internal means a path on the storage card or one equal to the printer's internal path. The check
// for an empty path matters: with neither path known, both would be "" and count as equal.
bool PrinterConfigurationTestStrip::IsStoringInternally() const {
    const std::string path = GetStoredJobsPath();
    return path.find("Storage_Card") != std::string::npos ||
           (!path.empty() &&
            path == Held(JobHandler::PrintOperations::InternalPathToStoredJobs, ""));
}
