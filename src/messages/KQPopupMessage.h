#pragma once

#include <QObject>

/// A popup that a page describes and hands to the presenter. Its texts are translated already.
class KQPopupMessage : public QObject {
    Q_OBJECT
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString body MEMBER body)
    Q_PROPERTY(QString buttonType MEMBER buttonType)
    Q_PROPERTY(QString iconType MEMBER iconType)
    Q_PROPERTY(bool yesButtonEnabled MEMBER yesButtonEnabled)
    Q_PROPERTY(bool confirmButtonEnabled MEMBER confirmButtonEnabled)

public:
    using QObject::QObject;

    QString title;
    QString body;
    QString buttonType;
    QString iconType;
    bool yesButtonEnabled = true;
    bool confirmButtonEnabled = true;

signals:
    /// Carries the code of the pressed button.
    void userResponded(QString response);
};
