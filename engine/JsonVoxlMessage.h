#pragma once

#include "engine/JsonImporterExporter.h"
#include "engine/PropertyMessages.h"

/// One message to the printer service.
class JsonVoxlMessage : public JsonImporterExporter {
public:
    void AddPropertySubscriptionRequest(const PropertyGetRequest &request);
    void AddPropertyGetRequest(const PropertyGetRequest &request);
};
