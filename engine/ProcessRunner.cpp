#include "engine/ProcessRunner.h"

#include <QProcess>

#include <sys/prctl.h>

#include <algorithm>
#include <csignal>
#include <limits>

int ProcessRunner::Run(const std::string &program, const std::vector<std::string> &arguments,
                       int &exitCode, unsigned milliseconds, const std::string &input,
                       std::string *output) {
    static constexpr int Failed = -1;
    static constexpr unsigned LongestWait = std::numeric_limits<int>::max();
    QStringList list;
    for (std::size_t i = 1; i < arguments.size(); ++i)
        list.append(QString::fromStdString(arguments[i]));

    QProcess process;
    // Nobody else would end it when this program is killed meanwhile.
    process.setChildProcessModifier([] { prctl(PR_SET_PDEATHSIG, SIGKILL); });
    if (!output)
        process.setStandardOutputFile(QProcess::nullDevice());
    process.setStandardErrorFile(QProcess::nullDevice());
    process.start(QString::fromStdString(program), list);
    process.write(input.data(), static_cast<qint64>(input.size()));
    process.closeWriteChannel();
    if (!process.waitForFinished(static_cast<int>(std::min(milliseconds, LongestWait)))) {
        process.kill();
        process.waitForFinished();
        return Failed;
    }
    if (process.exitStatus() != QProcess::NormalExit)
        return Failed;
    exitCode = process.exitCode();
    if (output)
        *output = process.readAllStandardOutput().toStdString();
    return 0;
}
