/*
 * Holds the properties of the printer in one list, with two indexes into it: by full key and by
 * component and group. The constructor turns table rows into entries, first those with fixed
 * names, then those whose group is a placeholder. Clients may add and withdraw properties later.
 * Both indexes point into the list, whose entries never move, and the keys of the first one are
 * views of the entries' own strings.
 */
#include "simulator/PropertyStore.h"

#include "ComponentIdentifiers.h"
#include "PropertyGroups.h"
#include "common/RootPath.h"
#include "engine/Secrets.h"
#include "simulator/Json.h"
#include "simulator/Profile.h"
#include "simulator/PropertyData.h"

#include <QtGlobal>

#include <algorithm>
#include <cctype>

static std::span<const TableRow> Table() { return {propertyRows, propertyRowCount}; }

// Such rows are patterns and become properties only through AddGroup.
static bool IsPlaceholder(std::string_view text) { return text.find('<') != text.npos; }

// Puts a space before a capital that does not follow another capital: "PrintSpooler" becomes
// "Print Spooler", while "USBPort" stays as it is.
static std::string WithSpaces(std::string_view identifier) {
    std::string text;
    for (std::size_t i = 0; i < identifier.size(); ++i) {
        if (i && std::isupper(identifier[i]) && !std::isupper(identifier[i - 1]))
            text += ' ';
        text += identifier[i];
    }
    return text;
}

// Multiplying between the parts makes their order count, so swapping group and name usually gives
// another hash.
std::size_t PropertyStore::Hash::operator()(const PropertyKey &key) const {
    const std::hash<std::string_view> hash;
    return (hash(key.name) * 31 + hash(key.group)) * 31 + hash(key.component);
}

PropertyStore::PropertyStore(const Profile &printer) : profile(printer) {
    // People see a list of all properties in this order.
    for (const std::string &component :
         {ComponentIdentifiers::UpgradeLauncher, ComponentIdentifiers::SystemManager,
          ComponentIdentifiers::NetworkConfigManager, ComponentIdentifiers::BluetoothDriver,
          ComponentIdentifiers::PrintSpooler, ComponentIdentifiers::PrinterAnalytics,
          ComponentIdentifiers::PropertyServer, ComponentIdentifiers::JobHandler,
          ComponentIdentifiers::FirmwareDriver, ComponentIdentifiers::ZplHost})
        for (const TableRow &row : Table())
            if (row.component == component && !IsPlaceholder(row.group) && !IsPlaceholder(row.name))
                AddRow(row, row.group, row.groupText);

    for (const char *area : {"Substrate Area 0", "Substrate Area 1", "Substrate Area 2"})
        AddGroup(ComponentIdentifiers::FirmwareDriver, "Substrate Area <i>", area);
    // Runs after the fixed rows and before the wireless pattern, because the first offered row for
    // a key wins.
    for (const std::string &adapter : {PropertyGroups::Adapterdm0, PropertyGroups::Adapterwlan0})
        AddGroup(ComponentIdentifiers::NetworkConfigManager, "<adapter name>", adapter);
    AddGroup(ComponentIdentifiers::NetworkConfigManager, "<wireless adapter name>",
             PropertyGroups::Adapterwlan0);
}

// The group's name serves as its text too, since the table's text belongs to the placeholder.
void PropertyStore::AddGroup(std::string_view component, std::string_view placeholder,
                             std::string_view group) {
    for (const TableRow &row : Table())
        if (row.component == component && row.group == placeholder)
            AddRow(row, group, group);
}

// May meet a key that is there already. An offered entry stays untouched, but one that this
// printer lacks is overwritten, so a more general row can still supply the property.
void PropertyStore::AddRow(const TableRow &row, std::string_view group,
                           std::string_view groupText) {
    const PropertyKey key{row.component, group, row.name};
    const PropertyEntry *own = Find(key);
    if (own && own->offered)
        return; // An adapter's own row goes before the one for every adapter.
    PropertyEntry &entry = Add(key, groupText, row.nameText);
    entry.offered = profile.Meets(row.feature);
    entry.rule = ValueRule(row.type, row.limits);
    // Only a flag can fall back to "false", so a command with another type of value is no
    // one-shot.
    entry.oneShot = entry.rule.IsFlag() && std::string_view(row.kind) == "command";
    entry.kept = std::string_view(row.kind) == "setting";
    // A value that starts with a slash is a path and is moved below the simulator's root.
    entry.value = *row.healthy == '/' ? RootPath(std::string(row.healthy)) : row.healthy;
    // Ends the program at its start, so a mistake in the table cannot go unnoticed.
    if (!entry.rule.Accepts(entry.value))
        qFatal("%s/%s starts with a value that it refuses", entry.group.c_str(), row.name);
    entry.startValue = entry.value;
}

PropertyEntry *PropertyStore::Find(const PropertyKey &key) {
    const auto place = places.find(key);
    return place == places.end() ? nullptr : &*place->second;
}

// An unknown group gives an empty span. Do not keep the span while properties are added or
// withdrawn, as that changes the vector behind it.
std::span<PropertyEntry *const> PropertyStore::Group(std::string_view component,
                                                     std::string_view group) const {
    const auto found = groups.find(GroupKey(component, group));
    return found == groups.end() ? std::span<PropertyEntry *const>() : found->second;
}

// For a known key only the offer and the texts are renewed; value, subscribers and procedure stay.
PropertyEntry &PropertyStore::Add(const PropertyKey &key, std::string_view groupText,
                                  std::string_view nameText) {
    PropertyEntry *entry = Find(key);
    if (!entry) {
        // Searches backwards for the component's last entry. The base of a reverse iterator is the
        // place after it: with entries A, A, B a new A goes before B. A new component goes to the
        // end.
        const auto last = std::find_if(entries.rbegin(), entries.rend(), [&](const auto &other) {
            return other.component == key.component;
        });
        const auto place = entries.emplace(last == entries.rend() ? entries.end() : last.base());
        entry = &*place;
        entry->component = key.component;
        entry->group = key.group;
        entry->name = key.name;
        entry->secret = IsSecret(key.name);
        entry->identity =
            JsonMembers({{"component", key.component}, {"group", key.group}, {"name", key.name}});
        // The key must come from the entry, not from the caller, whose strings may be gone later.
        places.emplace(entry->Key(), place);
        groups[GroupKey(key.component, key.group)].push_back(entry);
    }
    entry->offered = true;
    entry->description = JsonMembers({{"component", key.component},
                                      {"componentText", WithSpaces(key.component)},
                                      {"group", key.group},
                                      {"groupText", groupText}});
    // Up to this offset the description is about component and group, after it about the property.
    entry->ownPart = entry->description.size();
    entry->description += JsonMembers({{"name", key.name}, {"nameText", nameText}});
    return *entry;
}

void PropertyStore::Withdraw(PropertyEntry &entry) {
    entry.offered = false;
    entry.owner = nullptr;
    // Subscribers and reactions hang on the entry, so it stays and Add finds it again.
    if (!entry.subscribers.empty() || entry.procedure)
        return;
    const auto place = places.find(entry.Key());
    const auto position = place->second;
    // The list entry goes last, because both indexes still need its strings while they are cleaned
    // up. The caller's reference is invalid afterwards.
    std::erase(groups[GroupKey(entry.component, entry.group)], &entry);
    places.erase(place);
    entries.erase(position);
}
