#pragma once

#include "engine/PostPrintOperationHelper.h"

#include <cstdint>
#include <string>
#include <vector>

enum class RfidCommand { None = 0, Read = 9 };
enum class RfidLocation {
    Epc = 0,
    TagIdentifier = 2,
    UserMemory = 3,
    AccessPassword = 4,
    KillPassword = 5
};

/// What the encoder does with the tag of a label.
class RfidOperation {
public:
    void SetCommand(RfidCommand newCommand) { command = newCommand; }
    void SetLocation(RfidLocation newLocation) { location = newLocation; }
    RfidCommand GetCommand() const { return command; }
    RfidLocation GetLocation() const { return location; }

private:
    RfidCommand command = RfidCommand::None;
    RfidLocation location = RfidLocation::Epc;
};

/// One ink of a page.
class PageLayer {
public:
    /// The bitmap is a whole BMP file of 1 bit a pixel, packed as Lz4Text.
    explicit PageLayer(std::string packedBitmap) : bitmap(std::move(packedBitmap)) {}

    const std::string &GetPackedBitmap() const { return bitmap; }
    /// The number of rows; 0 for a bitmap that cannot be read.
    std::uint32_t GetRasters() const;

private:
    std::string bitmap;
};

/// One label of a job. Lengths are thousandths of an inch.
class PrintPage {
public:
    explicit PrintPage(int) {}

    void SetEndOfJob(bool end) { endOfJob = end; }
    void SetJobId(const std::string &identifier) { jobId = identifier; }
    void SetLabelHeight(std::uint32_t height) { labelHeight = height; }
    void SetLabelWidth(std::uint32_t width) { labelWidth = width; }
    void SetPageNumber(std::uint32_t number) { pageNumber = number; }
    void AddPostPrintOperation(PostPrintOperationType operation) {
        postPrintOperations.push_back(operation);
    }
    void AddRfidOperations(const std::vector<RfidOperation> &operations) {
        rfidOperations.insert(rfidOperations.end(), operations.begin(), operations.end());
    }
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
