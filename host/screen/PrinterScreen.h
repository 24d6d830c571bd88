#pragma once

#include "framework/KQPrinterApp.h"

#include <QQuickItem>
#include <QTemporaryDir>
#include <QTranslator>

#include <optional>

/// The application object of the printer's screen.
class PrinterScreen : public KQPrinterApp {
    Q_OBJECT
    Q_PROPERTY(QSize windowSize READ WindowSize CONSTANT)
    Q_PROPERTY(QString startApplication READ StartApplication CONSTANT)
    Q_PROPERTY(QString testPrintFolder READ TestPrintFolder CONSTANT)
    Q_PROPERTY(bool connected MEMBER connected NOTIFY connectedChanged)
    Q_PROPERTY(bool lost MEMBER lost NOTIFY connectedChanged)

public:
    PrinterScreen(std::string version, std::string buildNumber);

    void RegisterInterfaceClasses(QGuiApplication &application,
                                  std::shared_ptr<QQmlApplicationEngine> engine) override;

    void ConnectToPrinter(const std::shared_ptr<VOXLIF> &printer) override;

    QSize WindowSize() const;
    /// Fills the folder when it is first asked for.
    QString TestPrintFolder();
    QString StartApplication() const { return qEnvironmentVariable("ZEKO_OPEN"); }
    /// Whether a file of an application is there already. It may lie in the application's library,
    /// which is loaded only when it is opened; what is read before counts as missing for good.
    Q_INVOKABLE bool hasPage(const QString &file) const;
    /// Closes the front one of Qt's own dialogs and menus. False when there is none.
    Q_INVOKABLE static bool closePopup(const QQuickItem *overlay);
    /// That application, or the home screen with its buttons.
    QList<QUrl> FirstPages() const;

public slots:
    void CompleteConnection() override;

signals:
    void connectedChanged();

private:
    /// The module KCPrintEngine brings its texts in all languages.
    void TranslateLabelTexts();

    QTranslator labelTexts;
    /// The test labels, which go to the printer as files.
    std::optional<QTemporaryDir> testPrints;
    bool connected = false;
    bool lost = false; ///< it was connected
};
