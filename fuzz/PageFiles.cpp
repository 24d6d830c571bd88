/*
 * Imports the input as a print job, then asks for its preview and the rasters of its layers,
 * whatever the import returned.
 */
#include "engine/JSONPrintJob.h"

extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    JSONPrintJob job;
    job.ImportData(data, static_cast<unsigned>(size));
    job.GetPreviewImage();
    if (const auto page = job.GetPrintPage())
        for (const PageLayer &layer : page->GetLayers())
            layer.GetRasters();
    return 0;
}
