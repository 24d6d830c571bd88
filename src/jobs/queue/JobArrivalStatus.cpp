#include "jobs/queue/JobArrivalStatus.h"

#include "Names.h"

JobArrivalStatus::JobArrivalStatus(const std::shared_ptr<PropertyManager> &manager,
                                   const std::shared_ptr<VOXLServerAgent> &client) {
    const PropertyBinder jobs(manager, client, ComponentIdentifiers::JobHandler,
                              PropertyGroups::PrintOperations);
    jobs.Bind(receivingPrintJob, PropertyNames::ReceivingPrintJob, false);
}
