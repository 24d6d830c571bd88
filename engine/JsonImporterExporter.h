#pragma once

#include "engine/Stream.h"

#include <rapidjson/document.h>
#include <rapidjson/stringbuffer.h>

#include <cstdint>
#include <string>

/// One JSON object, and its form as a record: 16 bytes of identifier, the length as little-endian
/// 32-bit number, the compact text.
class JsonImporterExporter {
public:
    JsonImporterExporter();

    virtual ~JsonImporterExporter() = default;
    /// The next record. False at the end and for text that does not parse; the document is then an
    /// empty object.
    virtual bool ImportData(Stream &stream);
    virtual bool ImportData(const unsigned char *bytes, unsigned length);
    virtual bool ImportDataNoRetry(Stream &stream);
    virtual bool ExportData(Stream &stream);
    virtual bool ExportData(Stream &stream, const unsigned char *identifier);
    virtual bool ExportDataMaxAlign(Stream &stream);
    virtual void ExportDataNoHeader(rapidjson::StringBuffer &buffer);
    virtual void ResetData();
    virtual const unsigned char *GetIdentifier() const;
    virtual unsigned GetIdentifierLengthBytes() const;

    void UpdateTag(const std::string &key, const std::string &text);
    void UpdateTag(const std::string &key, std::int64_t number);
    /// Empty when there is no such member.
    const rapidjson::Value *FindTag(const std::string &name) const;
    rapidjson::Document &GetDocument() { return document; }

    /// The plain text of a property's value.
    static std::string GetRawString(const std::string &text);

private:
    rapidjson::Document document;
};
