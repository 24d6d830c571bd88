#pragma once

#include "common/RootPath.h"
#include "core/Features.h"
#include "property/DisplayTexts.h"
#include "property/ExternalAppProperty.h"
#include "property/PropertyRow.h"

#include <chrono>
#include <optional>

/// A member of a model: a property of the printer or of the application.
template <typename P> using Bound = std::shared_ptr<ExternalAppProperty<P, ValueOf<P>>>;

/// A part of the printer as the application holds it.
class PrinterModel {
public:
    PrinterModel(std::shared_ptr<PropertyManager> manager, std::shared_ptr<VOXLServerAgent> client)
        : manager(std::move(manager)), client(std::move(client)) {}

protected:
    /// On a printer without the row's feature the value is kept locally. A property of the
    /// application is made by the first model that binds it.
    template <typename P>
    Bound<P> Bind(PropertyRow<P> row, std::type_identity_t<ValueOf<P>> value) const {
        return std::make_shared<ExternalAppProperty<P, ValueOf<P>>>(
            std::move(value), client, manager, ComponentOf(row), row.name,
            std::string(DisplayTextOfName(row.name)), row.group,
            std::string(DisplayTextOfGroup(row.group)), Features::GetInstance()->Meet(row.feature),
            AppSettings::GetInstance()->ExternalPropertySubscriptionTimeoutMS(), row.registration);
    }
    /// The table's paths stand without the root.
    template <typename P> Bound<P> Bind(PropertyRow<P> row) const {
        if constexpr (std::is_same_v<P, StringProperty>)
            if (*row.value == '/')
                return Bind(row, RootPath(std::string(row.value)));
        return Bind(row, row.value);
    }

    /// The same for what the printer offers only a while after its start.
    template <typename P>
    Bound<P> BindLate(PropertyRow<P> row, std::chrono::milliseconds patience) const {
        WaitFor(ComponentOf(row), row.group, row.name, patience);
        return Bind(row);
    }

    /// False once the connection is lost: what is set from then on does not reach the printer.
    bool IsConnected() const;

    /// For what no member holds. Without a connection nothing is sent.
    template <typename P>
    void Send(PropertyRow<P> row, const std::type_identity_t<ValueOf<P>> &value) const {
        SendText(ComponentOf(row), row.group, row.name, P(value, "", "", "", "").ToString());
    }

    /// What the printer answers now; empty when it does not.
    template <typename P> std::optional<ValueOf<P>> Ask(PropertyRow<P> row) const;

    /// What is here already, else the other value. It asks and registers nothing.
    template <typename P>
    ValueOf<P> Held(PropertyRow<P> row, std::type_identity_t<ValueOf<P>> otherwise) const {
        const auto held = ExternalAppProperty<P, ValueOf<P>>(client, manager, ComponentOf(row),
                                                             row.name, row.group)
                              .WorkingProperty();
        return held ? held->GetValue() : std::move(otherwise);
    }

    const std::shared_ptr<PropertyManager> manager;
    const std::shared_ptr<VOXLServerAgent> client;

private:
    void WaitFor(const std::string &component, const std::string &group, const std::string &name,
                 std::chrono::milliseconds patience) const;
    void SendText(const std::string &component, const std::string &group, const std::string &name,
                  std::string value) const;
    static std::string ComponentOf(const auto &row) {
        return *row.component ? row.component
                              : AppSettings::GetInstance()->GetComponentIdentifier();
    }
};

/// A property of the application itself, without a model around it: made by whoever asks first.
template <typename P>
std::shared_ptr<P> OwnProperty(const std::shared_ptr<PropertyManager> &manager,
                               const PropertyRow<P> &row) {
    struct Owner : PrinterModel {
        using PrinterModel::Bind;
        using PrinterModel::PrinterModel;
    };
    return Owner(manager, nullptr).Bind(row)->WorkingProperty();
}
