#pragma once

#include <rapidjson/document.h>

#include <cstdint>
#include <string_view>

/// Members of an object from outside: what is missing, or of another type, reads as nothing.
namespace JsonMember {
const rapidjson::Value &Get(const rapidjson::Value &object, const char *key);
std::string_view Text(const rapidjson::Value &object, const char *key);
std::uint32_t Number(const rapidjson::Value &object, const char *key);
double Real(const rapidjson::Value &object, const char *key, double otherwise = 0);
bool Flag(const rapidjson::Value &object, const char *key);
rapidjson::Value::ConstArray Elements(const rapidjson::Value &object, const char *key);
} // namespace JsonMember
