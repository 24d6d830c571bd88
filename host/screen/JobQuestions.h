#pragma once

#include "messages/MessageQueue.h"

class VOXLServerAgent;

/// Asks the user, on any page, about a job that the printer holds back: it does not fit the labels.
void AddJobQuestions(const std::shared_ptr<PropertyManager> &manager,
                     const std::shared_ptr<VOXLServerAgent> &client, MessageQueue &messages);
