#pragma once

#include "engine/LabelPart.h"
#include "property/PublishingPropertyManager.h"

#include <QObject>

template <typename P> struct PropertyRow;
class VOXLServerAgent;

/// Base of the objects that apps show to QML. It makes label designs fit the labels in the printer.
class KQAppInterfaceBase : public QObject {
    Q_OBJECT

public:
    using QObject::QObject;

    void SetPropertyManager(std::shared_ptr<PublishingPropertyManager> manager) {
        propertyManager = std::move(manager);
    }
    void SetVOXLServerAgent(std::shared_ptr<VOXLServerAgent> agent) {
        serverAgent = std::move(agent);
    }

    /// Waits for the printer, at most a second for each value.
    Q_INVOKABLE void loadPartData() { LoadPartFromPrinter(); }
    /// Takes a KQDesign.
    Q_INVOKABLE void loadPartIntoDesign(QObject *design) const;

    void LoadPartFromPrinter();
    void LoadDefaultPart();
    void ResetUnusedPartValues();
    static double ConvertPartUnits(unsigned mils) { return mils / 1000.0; }

protected:
    PrintEngine::UDF::LabelPartInfo part;
    unsigned substrateWNumber = 0;

private:
    template <typename P, typename V> void Read(V &value, const PropertyRow<P> &row) const;
    void LoadZones(double width, double height);
    void AddZone(double width, double height, double left, double top, bool isRectangle);

    std::shared_ptr<PublishingPropertyManager> propertyManager;
    std::shared_ptr<VOXLServerAgent> serverAgent;
};
