#pragma once

#include "messages/MessageQueue.h"

/// Registers the errors that somebody at the printer can put right. The printer reports them, and
/// the messages show them.
void AddPrinterErrors(const std::shared_ptr<PropertyManager> &manager, MessageQueue &messages);
