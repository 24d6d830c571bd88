#pragma once

#include "media/PrintPositionInterface.h"
#include "property/Mirror.h"

/// The print position for QML. Both vertical properties are read again when the offset changes.
class KQPrintPositionInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQPrintPositionInterface, PrintPositionInterface)
    KQ_MIRROR(int, userXOffsetInMils, userXOffsetInMils)
    KQ_MIRROR(int, userXOffsetMaxInMils, userXOffsetMaxInMils)
    Q_PROPERTY(int userYOffsetInMils READ getUserYOffsetInMils WRITE setUserYOffsetInMils NOTIFY
                   userYOffsetInMilsChanged)
    Q_PROPERTY(int userYOffsetMaxInMils READ getUserYOffsetMaxInMils WRITE setUserYOffsetMaxInMils
                   NOTIFY userYOffsetInMilsChanged)

public:
    explicit KQPrintPositionInterface(QObject *parent = nullptr);

    int getUserYOffsetInMils() const;
    void setUserYOffsetInMils(int mils) const;
    int getUserYOffsetMaxInMils() const;
    void setUserYOffsetMaxInMils(int mils) const;

signals:
    void userYOffsetInMilsChanged();
};
