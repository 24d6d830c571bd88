#include "property/PrinterModel.h"

#include "property/AskPrinter.h"

bool PrinterModel::IsConnected() const { return client && client->HasTransport(); }

void PrinterModel::WaitFor(const std::string &component, const std::string &group,
                           const std::string &name, std::chrono::milliseconds patience) const {
    VOXLGetSetHelper::WaitUntilPropertyAvailable(client, component, group, name,
                                                 static_cast<unsigned>(patience.count()));
}

void PrinterModel::SendText(const std::string &component, const std::string &group,
                            const std::string &name, std::string value) const {
    if (client)
        client->SetRemotePropertyValue(component, group, name, std::move(value));
}

template <typename P> std::optional<ValueOf<P>> PrinterModel::Ask(PropertyRow<P> row) const {
    const std::string component = ComponentOf(row);
    row.component = component.c_str();
    return AskPrinter(client, row,
                      AppSettings::GetInstance()->ExternalPropertySubscriptionTimeoutMS());
}

template std::optional<bool> PrinterModel::Ask(PropertyRow<BoolProperty>) const;
template std::optional<int> PrinterModel::Ask(PropertyRow<Int32Property>) const;
template std::optional<unsigned> PrinterModel::Ask(PropertyRow<UInt32Property>) const;
template std::optional<std::string> PrinterModel::Ask(PropertyRow<StringProperty>) const;
