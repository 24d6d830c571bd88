#pragma once

#include <rapidjson/document.h>

#include <string_view>

/// New code reads JSON with this and with JsonMember. Replaces the document by what the text holds.
/// Text that is no JSON, or is nested too deeply for what reads and writes documents recursively,
/// gives false and an empty object.
bool ParseJson(rapidjson::Document &document, std::string_view text);
