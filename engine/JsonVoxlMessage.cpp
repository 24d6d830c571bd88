/*
 * Puts a property request into a message as four tags; both methods share Fill and differ only in
 * the action, "subscribe" or "get", that goes under "do".
 */
#include "engine/JsonVoxlMessage.h"

static void Fill(JsonVoxlMessage &message, const std::string &action,
                 const PropertyGetRequest &request) {
    message.UpdateTag("do", action);
    message.UpdateTag("component", request.GetComponent());
    message.UpdateTag("group", request.GetGroup());
    message.UpdateTag("name", request.GetName());
}

void JsonVoxlMessage::AddPropertySubscriptionRequest(const PropertyGetRequest &request) {
    Fill(*this, "subscribe", request);
}

void JsonVoxlMessage::AddPropertyGetRequest(const PropertyGetRequest &request) {
    Fill(*this, "get", request);
}
