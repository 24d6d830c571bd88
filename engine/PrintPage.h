/*
 * Carries one label with what belongs to its printing: ink layers, preview, RFID operations and
 * what follows the print. The setters replace a value, while the Add methods append in the order
 * of the calls. Texts and lists are returned by reference, so they must not be used after the page
 * is gone, and a later Add may move the elements of a list.
 */
#pragma once

#include "engine/PageLayer.h"
#include "engine/PostPrintOperationHelper.h"
#include "engine/RfidOperation.h"

#include <vector>

/// One label of a job. Lengths are thousandths of an inch.
class PrintPage {
public:
    // The number is ignored: the page number is 0 until SetPageNumber is called.
    explicit PrintPage(int) {}

    void SetEndOfJob(bool end) { endOfJob = end; }
    void SetJobId(const std::string &identifier) { jobId = identifier; }
    void SetLabelHeight(std::uint32_t height) { labelHeight = height; }
    void SetLabelWidth(std::uint32_t width) { labelWidth = width; }
    void SetPageNumber(std::uint32_t number) { pageNumber = number; }
    void AddPostPrintOperation(PostPrintOperationType operation) {
        postPrintOperations.push_back(operation);
    }
    // Keeps the operations that are already there: two calls with two each leave four.
    void AddRfidOperations(const std::vector<RfidOperation> &operations) {
        rfidOperations.insert(rfidOperations.end(), operations.begin(), operations.end());
    }
    // The layer is moved into the list, so a temporary one gets there without a copy of its
    // bitmap.
    void AddLayer(PageLayer layer) { layers.push_back(std::move(layer)); }
    /// A PNG file.
    void SetPreview(const std::vector<unsigned char> &image) { preview = image; }

    bool GetEndOfJob() const { return endOfJob; }
    const std::string &GetJobId() const { return jobId; }
    std::uint32_t GetLabelHeight() const { return labelHeight; }
    std::uint32_t GetLabelWidth() const { return labelWidth; }
    std::uint32_t GetPageNumber() const { return pageNumber; }
    const std::vector<PostPrintOperationType> &GetPostPrintOperations() const {
        return postPrintOperations;
    }
    const std::vector<RfidOperation> &GetRfidOperations() const { return rfidOperations; }
    const std::vector<PageLayer> &GetLayers() const { return layers; }
    const std::vector<unsigned char> &GetPreview() const { return preview; }

private:
    bool endOfJob = false;
    std::string jobId;
    std::uint32_t labelHeight = 0;
    std::uint32_t labelWidth = 0;
    std::uint32_t pageNumber = 0;
    std::vector<PostPrintOperationType> postPrintOperations;
    std::vector<RfidOperation> rfidOperations;
    std::vector<PageLayer> layers;
    std::vector<unsigned char> preview;
};
