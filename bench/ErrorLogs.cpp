// Reading 100 MB of error logs against parsing nothing but their JSON text. At most twice as long
// is good.
#include "bench/Timing.h"
#include "settings/ErrorLog.h"

#include <rapidjson/document.h>

#include <QFile>
#include <QTemporaryDir>

#include <cstdio>

// A record takes about 51 bytes, so two million of them give some 103 MB.
static constexpr int Samples = 7, Errors = 2'000'000;

int main() {
    const QTemporaryDir folder;
    QFile file(folder.filePath("log.json"));
    if (!file.open(QFile::WriteOnly))
        return 1;
    const ErrorNames names{{"HeadOpenError", "Head Open Error"},
                           {"RibbonStallError", "Ribbon Stall Error"},
                           {"SubstrateOutError", "Out of Labels"}};
    // The empty object at the start lets each record begin with a comma, without a special case
    // for the first.
    file.write("{\"properties\":[{}");
    // Record 5 takes the third name, as 5 % 3 is 2, and its time ends in 000005. The padding to
    // six digits keeps all times equally long.
    for (int i = 0; i < Errors; ++i)
        file.write(QString(R"(,{"name":"%1","time":"20260302%2"})")
                       .arg(QString::fromStdString(std::next(names.begin(), i % 3)->first))
                       .arg(i % 240000, 6, 10, QChar('0'))
                       .toUtf8());
    file.write("]}");
    file.close();

    const double bare = MedianMilliseconds(Samples, [&] {
        if (!file.open(QFile::ReadOnly))
            return;
        // Reading the file is part of the yardstick, because ReadErrorLog gets only a file name
        // and has to read the text too.
        const QByteArray text = file.readAll();
        rapidjson::Document document;
        document.Parse(text.constData(), static_cast<std::size_t>(text.size()));
        // An open QFile refuses to be opened again, so each sample has to close it.
        file.close();
    });
    std::size_t read = 0;
    const double ours = MedianMilliseconds(
        Samples, [&] { read = ReadErrorLog(file.fileName().toStdString(), names).value().size(); });
    std::printf("%zu errors, %lld MB  RapidJSON %.0f ms  list %.0f ms  ratio %.2f\n", read,
                file.size() / 1'000'000, bare, ours, ours / bare);
}
