#include "engine/ProcessRunner.h"

#include <QDeadlineTimer>
#include <QProcess>

int ProcessRunner::Run(const std::string &program, const std::vector<std::string> &arguments,
                       int &exitCode, unsigned milliseconds, const std::string &input,
                       std::string *output) {
    static constexpr int Failed = -1;
    QStringList list;
    for (const std::string &argument : arguments)
        list.append(QString::fromStdString(argument));
    list.removeFirst();

    const QDeadlineTimer deadline(milliseconds);
    QProcess process;
    if (!output)
        process.setStandardOutputFile(QProcess::nullDevice());
    process.setStandardErrorFile(QProcess::nullDevice());
    process.start(QString::fromStdString(program), list);
    process.write(input.data(), static_cast<qint64>(input.size()));
    process.closeWriteChannel();
    if (!process.waitForFinished(static_cast<int>(deadline.remainingTime()))) {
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
