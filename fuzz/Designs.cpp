#include "engine/LabelPainter.h"

#include <QGuiApplication>

/// What the font library keeps until the end is no leak of ours.
// NOLINTNEXTLINE(bugprone-reserved-identifier)
extern "C" const char *__lsan_default_suppressions() { return "leak:libfontconfig"; }

extern "C" int LLVMFuzzerInitialize(int *count, char ***arguments) {
    qputenv("QT_QPA_PLATFORM", "offscreen");
    new QGuiApplication(*count, *arguments); // lives until the end
    return 0;
}

extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    const auto design =
        PrintEngine::UDF::Design::Parse({reinterpret_cast<const char *>(data), size});
    if (design)
        PrintEngine::Rendering::DrawLabels(*design, {0}, 50, QImage::Format_Mono);
    return 0;
}
