#include "calibration/KQCalibrationInterface.h"

#include "calibration/CalibrationTools.h"
#include "common/OpenRegular.h"
#include "common/ReplaceFile.h"
#include "engine/FileOperation.h"
#include "engine/StringOperation.h"
#include "jobs/queue/PrintStatus.h"

#include <QDir>
#include <QFileInfo>
#include <QProcess>

void KQCalibrationInterface::setDownloadWJFileResult(bool result) {
    if (result == downloadResult)
        return;
    downloadResult = result;
    Q_EMIT downloadWJFileResultChanged();
}

uint KQCalibrationInterface::maximumAllowedTravelDistanceInRastersFirmwareDefault() const {
    const auto calibration = model.Get();
    return calibration ? calibration->MaximumAllowedTravelDistanceInRastersFirmwareDefault() : 0;
}

bool KQCalibrationInterface::printJobPaused() const {
    const std::string status = printJobStatus().toStdString();
    return status == PrintStatusToString(PrintStatus::PrintPaused) ||
           status == PrintStatusToString(PrintStatus::PrintError);
}

void KQCalibrationInterface::cancelPausedJobs() {
    if (printJobPaused())
        cancelPrinting();
}

bool KQCalibrationInterface::executeCommandAndWait(const QString &command,
                                                   const QString &ipAddress) const {
    return CalibrationTools::Execute(command, ipAddress);
}

static QStringList Texts(const QVariantList &values) {
    QStringList texts;
    for (const QVariant &value : values)
        texts += value.toString();
    return texts;
}

bool KQCalibrationInterface::executeScript(const QString &program,
                                           const QVariantList &arguments) const {
    QString path;
    if (!FileExists(program, path))
        return false;
    QFile::setPermissions(path, QFile::permissions(path) | QFile::ExeOwner | QFile::ExeUser);
    return QProcess::execute(path, Texts(arguments) + QStringList{path}) == 0;
}

bool KQCalibrationInterface::downloadWJFile(const QVariantList &arguments) const {
    for (const std::wstring &volume :
         {AppSettings::USBVolume1(), AppSettings::GetDefaultUSBVolumeSafePath()}) {
        const QFileInfo program(QString::fromStdWString(volume) + "/wget.exe");
        // Not what a link leads to
        if (program.isFile() && !program.isSymLink())
            return QProcess::execute(program.filePath(), Texts(arguments)) == 0;
    }
    return true;
}

bool KQCalibrationInterface::printFile(const QString &fileName, const QString &) const {
    const QStringList paths = CalibrationTools::PrintFilePaths(fileName);
    return std::ranges::any_of(paths,
                               [this](const QString &path) { return printHelper.printFile(path); });
}

bool KQCalibrationInterface::PrintFromPC(const QString &fileName, const QString &) const {
    QFile file(fileName);
    return OpenRegular(file) && !file.readAll().isEmpty();
}

void KQCalibrationInterface::storeCalibrationReport(const QString &reportString,
                                                    const QString &path,
                                                    const QString &fileName) const {
    const std::string folder = FileOperation::MakeDirectory(path.toStdString())
                                   ? path.toStdString()
                                   : StringOperation::WStringToUtf8(AppSettings::StorageDir());
    ReplaceFile(folder + "/" + fileName.toStdString(),
                QString(reportString).replace(";;", "\n").toStdString());
}

bool KQCalibrationInterface::regexStringCompare(const QString &fileName, const QString &str) const {
    return CalibrationTools::MatchesLine(fileName, str);
}

bool KQCalibrationInterface::copyFileTmp(const QString &srcDir, const QString &dstDir,
                                         const QString &fileName) const {
    return FileOperation::MakeDirectory(dstDir.toStdString()) &&
           FileOperation::CopyFile((srcDir + fileName).toStdString(),
                                   (dstDir + "t_" + fileName).toStdString());
}

bool KQCalibrationInterface::renameFileTmp(const QString &srcDir, const QString &fileName) const {
    return FileOperation::RenameFile((srcDir + "t_" + fileName).toStdString(),
                                     (srcDir + fileName).toStdString());
}

bool KQCalibrationInterface::createDirectory(const QString &path) const {
    return QDir(path).exists() || QDir().mkdir(path);
}

bool KQCalibrationInterface::isFileExists(const QString &filePathName) const {
    return QFile::exists(filePathName);
}

bool KQCalibrationInterface::FileExists(const QString &name, QString &path) const {
    for (const std::wstring &apps : {AppSettings::GetAppPath(), AppSettings::GetAlternateAppPath(),
                                     AppSettings::GetAlternateZekoAppsPath()}) {
        path = QString::fromStdWString(apps) + name;
        if (QFile::exists(path))
            return true;
    }
    return false;
}

QString KQCalibrationInterface::getFileName(const QString &fullFileName) const {
    return QString::fromStdString(FileOperation::GetFileName(fullFileName.toStdString()));
}

QString KQCalibrationInterface::getFullAppPath(const QString &appName) const {
    return QString::fromStdWString(
               AppSettings::GetInstance()->FindFullAppDir(appName.toStdWString())) +
           "/";
}

QString KQCalibrationInterface::getAbsolutePath(const QString &fileName) const {
    return QDir(fileName).absolutePath();
}

QString KQCalibrationInterface::getAbsoluteAppPath(const QString &appPath) const {
    const QString path = QString::fromStdWString(AppSettings::GetAppPath()) + appPath;
    return getAbsolutePath(QDir(path).exists()
                               ? path
                               : QString::fromStdWString(AppSettings::GetAlternateAppPath()) +
                                     appPath);
}

QString KQCalibrationInterface::currentPath() const { return QDir::currentPath(); }

bool KQCalibrationInterface::currentPathHaveSpaces() const { return currentPath().contains(' '); }

QString KQCalibrationInterface::suggestedPath() const { return currentPath().remove(' '); }
