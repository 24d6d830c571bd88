/*
 * Gives KQTranslator the input as its table of languages, switches to each language in turn and
 * formats the date. The table is part of a Qt resource that rcc builds once from a blank file;
 * each run only writes its input over the blanks in memory.
 */
#include "framework/KQTranslator.h"
#include "property/AppSettings.h"

#include <QCoreApplication>
#include <QFile>
#include <QLibraryInfo>
#include <QProcess>
#include <QResource>
#include <QTemporaryDir>

#include <algorithm>

static constexpr qsizetype LongestInput = 4096;

/// A resource in memory whose table of languages is blank.
static QByteArray MakeResource() {
    const QTemporaryDir directory;
    const auto write = [&directory](const char *name, const QByteArray &text) {
        QFile file(directory.filePath(name));
        if (!file.open(QIODevice::WriteOnly) || file.write(text) != text.size())
            std::abort();
    };
    write("languages.json", QByteArray(LongestInput, ' '));
    write("languages.qrc", "<RCC><qresource prefix='/Fuzz/translations'>"
                           "<file>languages.json</file></qresource></RCC>");
    QProcess compiler;
    // Without compression the blanks stand in the output as they are, where they can be found and
    // overwritten.
    compiler.start(QLibraryInfo::path(QLibraryInfo::LibraryExecutablesPath) + "/rcc",
                   {"--binary", "--no-compress", directory.filePath("languages.qrc")});
    compiler.waitForFinished();
    return compiler.readAllStandardOutput();
}

extern "C" int LLVMFuzzerInitialize(int *count, char ***arguments) {
    static const QCoreApplication application(*count, *arguments);
    AppSettings::GetInstance()->SetComponentName("Fuzz");
    return 0;
}

extern "C" int LLVMFuzzerTestOneInput(const unsigned char *data, std::size_t size) {
    static QByteArray resource = MakeResource();
    // Qt goes on reading this memory after the registration, so the array is static and keeps its
    // size.
    static char *const table = resource.data() + resource.indexOf(QByteArray(LongestInput, ' '));
    static const bool registered =
        QResource::registerResource(reinterpret_cast<const uchar *>(resource.constData()));
    // The -1 tells libFuzzer not to keep an input that is too long for the table.
    if (!registered || size > LongestInput)
        return registered ? -1 : (std::abort(), 0);
    // Blanks after the input wipe out the rest of a longer one before it: 10 bytes are followed by
    // 4086 blanks.
    std::fill(std::copy_n(data, size, table), table + LongestInput, ' ');

    KQTranslator languages("german", nullptr);
    for (int index = 0; index < languages.SupportedLanguages().size(); ++index) {
        languages.SwitchLanguage(static_cast<unsigned char>(index));
        languages.LocalizedDate();
    }
    return 0;
}
