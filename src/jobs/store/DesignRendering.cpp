#include "jobs/store/DesignRendering.h"

#include "engine/Events.h"
#include "engine/PrintProcess.h"
#include "engine/StringOperation.h"
#include "jobs/store/DesignFile.h"
#include "property/Watch.h"

#include <algorithm>

using PrintEngine::Printing::PrintProcessHandler;
using namespace std::chrono;

std::string DesignRendering::TakeRequest(const std::wstring &design, const std::wstring &copy) {
    const std::string path = StringOperation::WStringToUtf8(copy);
    const auto handler = PrintProcessHandler::GetInstance();
    const std::lock_guard lock(handler->inUse);
    if (!handler->IsOpen(design))
        return PrintProcessHandler().GetPrintOptionsAndPathAsJsonString(path);
    std::string request = handler->GetPrintOptionsAndPathAsJsonString(path);
    handler->ResetWasSetFromPrinter();
    return request;
}

std::shared_ptr<DesignRendering>
DesignRendering::Create(const std::shared_ptr<PropertyManager> &manager,
                        const std::shared_ptr<VOXLServerAgent> &client) {
    auto rendering = std::make_shared<DesignRendering>(manager, client);
    // An earlier run may have ended in the middle of a design. Its answer will not come.
    if (!rendering->pathToTWXJobToProcess->GetValue().empty())
        rendering->pathToTWXJobToProcess->SetValue("");
    Watch(rendering, rendering->pathToTWXJobToProcess, &DesignRendering::AskForFirstPage);
    return rendering;
}

void DesignRendering::AskForFirstPage() {
    const std::wstring design = StringOperation::WStringFromUtf8(pathToTWXJobToProcess->GetValue());
    if (design.empty())
        return;
    std::string request;
    {
        const std::lock_guard lock(mutex);
        request.swap(importRequest);
    }
    firstPageRequest->SetValue(request.empty() ? TakeRequest(design, design) : request);
}

std::optional<std::wstring> DesignRendering::MakeJob(const std::wstring &design,
                                                     const std::string &request, bool isToPrint,
                                                     const std::stop_token &stop) {
    const auto event = std::make_shared<SimpleEvent>(true);
    const std::stop_callback onStop(stop, [&] { event->Signal(); });
    const auto trigger = fullyProcessed->WorkingProperty();
    const unsigned callback =
        trigger->AddTemporaryCallback([event](const auto &) { event->Signal(); });
    const auto waitUntilFree = [&] {
        const auto end = steady_clock::now() + patience;
        while (!pathToTWXJobToProcess->GetValue().empty()) {
            const auto rest = duration_cast<milliseconds>(end - steady_clock::now()).count();
            if (stop.stop_requested() || rest <= 0)
                return false;
            event->Wait(static_cast<unsigned>(rest));
        }
        return !stop.stop_requested();
    };

    // After a late answer the job handler is free again, and that answer is not ours.
    bool isAnswered = waitUntilFree();
    if (isAnswered) {
        if (isToPrint)
            printAfterImport->SetValue(true);
        {
            const std::lock_guard lock(mutex);
            importRequest = request;
        }
        pathToTWXJobToProcess->SetValue(StringOperation::WStringToUtf8(design));
        isAnswered = waitUntilFree();
        if (isToPrint)
            printAfterImport->SetValue(false);
    }
    trigger->RemoveTemporaryCallback(callback);
    if (!isAnswered)
        return {};
    const std::lock_guard lock(mutex);
    return newFolder;
}

void DesignRendering::EndFirstPage(const std::wstring &folder) {
    {
        const std::lock_guard lock(mutex);
        newFolder = folder;
    }
    errorCode->SetValue(static_cast<unsigned>(PrintEngine::UDF::OpenErrorTypes::NothingReported));
    firstPageDone->SetValue(false);
    firstPageRequest->SetValue("");
    // Last: the next design may begin at once.
    pathToTWXJobToProcess->SetValue("");
    fullyProcessed->SetValue(true);
}

void DesignRendering::DrawLabels(const std::shared_ptr<PrintJobInfo> &job) {
    const std::wstring design = DesignFileOf(*job);
    const std::string request = TakeRequest(design, design);
    bool isNext = false;
    {
        const std::lock_guard lock(mutex);
        isNext = waiting.empty();
        waiting.push_back({job, request});
    }
    if (isNext)
        wholeJobRequest->SetValue(request);
}

bool DesignRendering::IsDrawing(const std::wstring &folder) const {
    const std::lock_guard lock(mutex);
    return std::ranges::any_of(waiting,
                               [&](const auto &drawing) { return drawing.job->path == folder; });
}

std::shared_ptr<PrintJobInfo> DesignRendering::DrawnJob() const {
    const std::lock_guard lock(mutex);
    return waiting.empty() ? nullptr : waiting.front().job;
}

void DesignRendering::DrawNext() {
    wholeJobDone->SetValue(false);
    // A job may be printed twice, but an equal request would be none.
    wholeJobRequest->SetValue("");
    std::string request;
    {
        const std::lock_guard lock(mutex);
        if (!waiting.empty())
            waiting.pop_front();
        if (waiting.empty())
            return;
        request = waiting.front().request;
    }
    wholeJobRequest->SetValue(request);
}
