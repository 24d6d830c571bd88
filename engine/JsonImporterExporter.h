#pragma once

#include <rapidjson/document.h>
#include <rapidjson/stringbuffer.h>

#include <cstdint>
#include <string>
#include <vector>

class Stream;

/// One JSON object, and its form as a record: 16 bytes of identifier, the length as little-endian
/// 32-bit number, the compact text.
class JsonImporterExporter {
public:
    JsonImporterExporter();

    virtual ~JsonImporterExporter() = default;
    /// Empty when there is no such member.
    virtual const rapidjson::Value *FindTag(const std::string &name) const;
    virtual bool FindTag(const std::string &name,
                         rapidjson::Value::ConstMemberIterator &member) const;
    virtual void UpdateTag(const std::string &key, const std::string &text);
    virtual void UpdateTag(const std::string &key, std::int64_t number);
    /// The next record, with any identifier. False at the end and for what is no record; the
    /// document is then an empty object.
    virtual bool ImportData(const unsigned char *bytes, unsigned length);
    virtual bool ImportData(Stream &stream);
    virtual bool ImportDataNoRetry(Stream &stream);
    /// A record with GetIdentifier() or the one given. False, as for the text alone, when the
    /// document holds a number that JSON has no form for.
    virtual bool ExportData(Stream &stream);
    virtual bool ExportData(Stream &stream, const unsigned char *identifier);
    virtual bool ExportData(std::vector<unsigned char> &record);
    virtual bool ExportDataMaxAlign(Stream &stream);
    /// The compact text alone.
    virtual bool ExportDataNoHeader(rapidjson::StringBuffer &buffer);
    virtual void ResetData();
    virtual const unsigned char *GetIdentifier() const;
    virtual unsigned GetIdentifierLengthBytes() const;
    virtual std::string ReadJsonDocumentAsBuffer();

    rapidjson::Document &GetDocument() { return document; }

protected:
    /// A text that the document keeps.
    rapidjson::Value Copy(const std::string &text);

private:
    bool Parse(std::string_view text);
    /// Empty when there is none.
    std::vector<unsigned char> MakeRecord(const unsigned char *identifier);

    rapidjson::Document document;
};
