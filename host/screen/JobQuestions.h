#pragma once

#include "messages/MessageQueue.h"

class PrintQueue;
class VOXLServerAgent;

/// Asks the user, on any page, about a job that the printer holds back: it does not fit the labels.
void AddJobQuestions(const std::shared_ptr<PropertyManager> &manager,
                     const std::shared_ptr<VOXLServerAgent> &client,
                     const std::shared_ptr<PrintQueue> &queue, MessageQueue &messages);
