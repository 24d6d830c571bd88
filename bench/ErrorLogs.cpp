// Reading 100 MB of error logs against parsing nothing but their JSON text. At most twice as long
// is good.
#include "settings/ErrorLog.h"

#include <rapidjson/document.h>

#include <QFile>
#include <QTemporaryDir>

#include <algorithm>
#include <chrono>
#include <cstdio>

static constexpr int Samples = 7, Errors = 2'000'000;

template <typename Work> static double MedianSeconds(Work work) {
    std::vector<double> times(Samples);
    for (double &time : times) {
        const auto start = std::chrono::steady_clock::now();
        work();
        time = std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
    }
    std::ranges::sort(times);
    return times[Samples / 2];
}

int main() {
    const QTemporaryDir folder;
    QFile file(folder.filePath("log.json"));
    if (!file.open(QFile::WriteOnly))
        return 1;
    const ErrorNames names{{"HeadOpenError", "Head Open Error"},
                           {"RibbonStallError", "Ribbon Stall Error"},
                           {"SubstrateOutError", "Out of Labels"}};
    file.write("{\"properties\":[{}");
    for (int i = 0; i < Errors; ++i)
        file.write(QString(R"(,{"name":"%1","time":"20260302%2"})")
                       .arg(QString::fromStdString(std::next(names.begin(), i % 3)->first))
                       .arg(i % 240000, 6, 10, QChar('0'))
                       .toUtf8());
    file.write("]}");
    file.close();

    const double bare = MedianSeconds([&] {
        if (!file.open(QFile::ReadOnly))
            return;
        const QByteArray text = file.readAll();
        rapidjson::Document document;
        document.Parse(text.constData(), static_cast<std::size_t>(text.size()));
        file.close();
    });
    std::size_t read = 0;
    const double ours = MedianSeconds(
        [&] { read = ReadErrorLog(file.fileName().toStdString(), names).value().size(); });
    std::printf("%zu errors, %lld MB  RapidJSON %.2f s  list %.2f s  ratio %.2f\n", read,
                file.size() / 1'000'000, bare, ours, ours / bare);
}
