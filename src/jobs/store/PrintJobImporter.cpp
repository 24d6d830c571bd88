#include "jobs/store/PrintJobImporter.h"

#include "common/JsonMember.h"
#include "common/ParseJson.h"
#include "engine/FileOperation.h"
#include "engine/JobFileSystemStrings.h"
#include "engine/StringOperation.h"
#include "files/import/ImportPRNFileStrategy.h"
#include "jobs/store/AddToQueueImportStrategy.h"
#include "jobs/store/ImportTWXFileStrategy.h"

PrintJobImporter::PrintJobImporter(
    std::shared_ptr<DesignRendering> designs, std::shared_ptr<PrintQueue> queue,
    Bound<StringProperty> pathToStoredJobs, Bound<StringProperty> prints,
    std::shared_ptr<BoolProperty> isJobAdded, std::shared_ptr<UInt32Property> percentDone,
    std::shared_ptr<BoolProperty> inProgress, std::shared_ptr<BoolProperty> importError,
    std::shared_ptr<ReadOnlyAggregateBoolProperty> anyImport)
    : FileImporter(std::move(percentDone), std::move(inProgress), std::move(importError),
                   std::move(anyImport)),
      designs(std::move(designs)), queue(std::move(queue)),
      pathToStoredJobs(std::move(pathToStoredJobs)), prints(std::move(prints)),
      isJobAdded(std::move(isJobAdded)) {}

void PrintJobImporter::ImportJobs(const std::vector<std::shared_ptr<PrintJobInfo>> &jobs,
                                  bool addToQueue) {
    const std::wstring folder = StringOperation::WStringFromUtf8(
        addToQueue ? JobFileSystemStrings::InternalJobProcessingTempFolder
                   : pathToStoredJobs->GetValue());
    std::vector<ImportFileDetails> files;
    for (const auto &job : jobs)
        if (auto file = ImportOf(job, addToQueue, folder))
            files.push_back(std::move(*file));
    ImportNext(std::move(files));
}

std::optional<ImportFileDetails>
PrintJobImporter::ImportOf(const std::shared_ptr<PrintJobInfo> &job, bool addToQueue,
                           const std::wstring &folder) {
    using Data = JobMetaDataContainer;
    const std::string &source = job->jobSource;
    const std::uint32_t size = FileOperation::GetFileSize(job->path);
    ImportFileDetails file{job->path, {}, size, {}, isJobAdded};
    if (FileOperation::IsDirectory(job->path)) {
        if (!addToQueue)
            return {};
        file.step = std::make_shared<AddToQueueImportStrategy>(job, queue);
    } else if (source == Data::PRNSourceName) {
        file.step = std::make_shared<ImportPRNFileStrategy>(job->path, folder, queue, addToQueue,
                                                            [this](auto bytes) { Advance(bytes); });
    } else if (source == Data::UDFSourceName || source == Data::ValidatedUDFSourceName ||
               source == Data::TWKSourceName) {
        const std::wstring name = FileOperation::GetFileName(job->path);
        file.destination = FileOperation::AppendFileName(
            folder, addToQueue && !job->copyName.empty()
                        ? job->copyName + name.substr(name.rfind(L'.'))
                        : name);
        file.step = std::make_shared<ImportTWXFileStrategy>(
            file.destination, DesignRendering::TakeRequest(job->path, file.destination), designs,
            queue, addToQueue, tasks.Stopping());
    } else {
        // Nothing makes a job of it. No file takes the place of a folder, so the import reports an
        // error.
        file.destination = folder;
    }
    if (file.step)
        file.step->onMadeToPrint = [this, job](const std::wstring &made) {
            KeepLastPrint(*job, made);
        };
    return file;
}

/// One that was corrected is another file.
static std::string KeyOf(const PrintJobInfo &file) {
    return StringOperation::WStringToUtf8(file.path) + ' ' + std::to_string(file.Time()) + ' ' +
           std::to_string(file.size);
}

std::wstring PrintJobImporter::GetLastPrint(const PrintJobInfo &file) const {
    rapidjson::Document kept;
    ParseJson(kept, prints->GetValue());
    return StringOperation::WStringFromUtf8(
        std::string(JsonMember::Text(kept, KeyOf(file).c_str())));
}

void PrintJobImporter::KeepLastPrint(const PrintJobInfo &file, const std::wstring &folder) const {
    rapidjson::Document kept;
    ParseJson(kept, prints->GetValue());
    for (auto print = kept.MemberBegin(); print != kept.MemberEnd();) {
        const bool isThere =
            print->value.IsString() && FileOperation::Exists(print->value.GetString());
        print = isThere ? print + 1 : kept.EraseMember(print);
    }
    const std::string path = StringOperation::WStringToUtf8(folder);
    auto &allocator = kept.GetAllocator();
    JsonMember::Set(kept, KeyOf(file), rapidjson::Value(path.c_str(), allocator), allocator);
    rapidjson::StringBuffer text;
    JsonMember::Writer writer(text);
    kept.Accept(writer);
    prints->SetValue(text.GetString());
}
