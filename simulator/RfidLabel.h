#pragma once

#include "simulator/Component.h"

/// Whether the labels carry tags.
bool HasTag(Component &firmware);

/// Does what a page asks of its label's tag: reads the wanted memories into the tag-data file and
/// notes the label in the RFID log.
void ProcessTag(Component &firmware, const std::string &pageFile);
