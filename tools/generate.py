#!/usr/bin/env python3
"""Makes the rows that models bind, the name tables and the simulated printer's data from
properties.tsv and features.tsv.

Usage: generate.py PROPERTIES FEATURES FOLDER
"""
import csv
import pathlib
import re
import sys

COMPONENTS = ["FirmwareDriver", "SystemManager", "JobHandler", "PrintSpooler", "ZplHost",
              "UpgradeLauncher", "PrinterAnalytics", "BluetoothDriver", "PropertyServer",
              "NetworkConfigManager", "PerMainAndApps"]
APP_GROUPS = {"AppMessaging": "App messaging", "AppGeneral": "App general",
              "AppUpgrade": "App upgrade", "ManufacturingDiagnostics": "Manufacturing Diagnostics",
              "SecondaryPrintheadCalibration": "Secondary Printhead Calibration",
              "LocalPreferences": "Locally Stored Preferences", "PollingList": "PollingList",
              "RemoteUpgrade": "RemoteUpgrade", "HaldenMediaOperations": "HaldenMediaOperations",
              "PrinterAccessoryOperations": "PrinterAccessoryOperations",
              "RfidDiagnostics": "Rfid Diagnostics"}
# Features that only the pages know.
PAGE_FEATURES = ["screenRotation", "configurableUsb", "passwordProtection"]


def rows_of(path):
    with open(path, encoding="utf-8", newline="") as file:
        reader = csv.DictReader(file, delimiter="\t", quoting=csv.QUOTE_NONE)
        return [dict(row, line=reader.line_num) for row in reader]


def spaced(name):
    return re.sub(r"(?<=[a-z0-9])(?=[A-Z])|(?<=[A-Z])(?=[A-Z][a-z])", " ", name)


def text(value):
    return '"' + value.replace("\\", "\\\\").replace('"', '\\"') + '"'


def write(path, content):
    """Keeps the file's time when nothing changed, so that nothing is built for it."""
    if not path.exists() or path.read_text(encoding="utf-8") != content:
        path.write_text(content, encoding="utf-8")


def name_tables(folder, source, tables):
    """A header for each table, so that a new name builds only its readers anew; one source for all."""
    texts = ["#include <string>", "",
             "// Protected, the library reaches them without a symbol that the program must look up at its start.",
             "#pragma GCC visibility push(protected)"]
    for table, entries in tables.items():
        write(folder / f"{table}.h", "\n".join(
            ["#pragma once", "", "#include <string>", "", f"namespace {table} {{"]
            + [f"extern const std::string {name};" for name in entries] + ["}", ""]))
        texts += [f'#include "{table}.h"', f"namespace {table} {{"]
        texts += [f"const std::string {name} = {text(value)};" for name, value in entries.items()]
        texts += ["}"]
    write(folder / source, "\n".join(texts + [""]))


TYPES = {"bool": "BoolProperty", "int32": "Int32Property", "uint32": "UInt32Property",
         "uint64": "UInt64Property", "double": "DoubleProperty", "string": "StringProperty",
         "trigger": "TriggerProperty"}


def identifier(name):
    """SubstrateArea for "Substrate Area <i>", AdapterName for "<adapter name>"."""
    words = re.findall(r"[A-Za-z0-9]+", name.replace("<i>", ""))
    return "".join(word[0].upper() + word[1:] for word in words)


def default_of(row):
    if row["type"] == "string":
        return text(row["default"])
    return row["default"] + ("u" if row["type"] == "uint32" else "") if row["default"] else "{}"


REGISTRATIONS = {"archived": "Archived", "event": "Event", "unregistered": "None"}
TABLES = ["PropertyNames", "AppPropertyNames"]
OWN_KINDS = ["local", *REGISTRATIONS]
PRINTER_KINDS = ["status", "setting", "mode", "command"]


def unknown_words(rows, features):
    """With one of them all would build, and the property might never reach the printer."""
    for row in rows:
        kinds = OWN_KINDS if row["component"] == "Application" else PRINTER_KINDS
        if row["table"] and row["table"] not in TABLES:
            yield row, "table", row["table"], ", ".join(TABLES)
        if (row["type"] or row["kind"]) and row["kind"] not in kinds:
            yield row, "kind", row["kind"], ", ".join(kinds)
        if row["limits"] and not re.fullmatch(r"-?\d+\.\.-?\d+", row["limits"]):
            yield row, "limits", row["limits"], "LOWEST..HIGHEST"
        for condition in row["feature"].split(" or "):
            feature = condition.removeprefix("not ")
            if feature and feature not in features:
                yield row, "feature", feature, "features.tsv"


def property_headers(folder, rows, feature_texts):
    """One header a component, so that a new row builds only the models that use it anew."""
    components = {}
    for row in rows:
        if row["type"] and "<" not in row["name"]:
            components.setdefault(row["component"], {}).setdefault(row["group"], []).append(row)
    (folder / "properties").mkdir(exist_ok=True)
    for component, groups in components.items():
        lines = ["#pragma once", "", '#include "property/PropertyRow.h"', "",
                 "// No symbols to look up when the program starts.",
                 "#pragma GCC visibility push(hidden)"]
        for group, members in groups.items():
            lines += [f"namespace {component}::{identifier(group)} {{"]
            for row in members:
                name = row["text"] or row["name"]
                # A name without a meaning is called after its display text.
                shown = row["name"] if row["name"].isidentifier() else identifier(row["display"])
                feature = re.sub(r"\w+", lambda word: feature_texts.get(word[0], word[0]),
                                 row["feature"])
                fields = [text("" if component == "Application" else component), text(group),
                          text(name), default_of(row)]
                registration = REGISTRATIONS.get(row["kind"])
                if feature or registration:
                    fields += [text(feature)]
                if registration:
                    fields += ["Registration::" + registration]
                lines += [f"inline constexpr PropertyRow<{TYPES[row['type']]}> {shown}{{"
                          + ", ".join(fields) + "};"]
            lines += ["}"]
        lines += ["#pragma GCC visibility pop", ""]
        write(folder / "properties" / f"{component}.h", "\n".join(lines))


def names_of(rows, table):
    found = {row["name"]: row for row in rows if row["table"] == table}
    return {name: found[name] for name in sorted(found)}


def main():
    properties, features, folder = map(pathlib.Path, sys.argv[1:])
    rows = rows_of(properties)
    feature_texts = {row["name"]: row["text"] or row["name"][0].upper() + row["name"][1:]
                     for row in rows_of(features)}
    refused = [f'{properties}:{row["line"]}: {column} "{word}" is none of {known}'
               for row, column, word, known in unknown_words(rows, feature_texts)]
    if refused:
        sys.exit("\n".join(refused))

    folder.mkdir(parents=True, exist_ok=True)
    property_headers(folder, rows, feature_texts)
    printer = names_of(rows, "PropertyNames")
    own = names_of(rows, "AppPropertyNames")
    groups = sorted({row["group"] for row in rows
                     if row["group"].isidentifier() and row["group"] not in APP_GROUPS})
    name_tables(folder, "Names.cpp", {
        "ComponentIdentifiers": {name: name for name in COMPONENTS},
        "ComponentIdentifierStrings": {name: spaced(name) for name in COMPONENTS},
        "PropertyGroups": {name: name for name in groups},
        "PropertyGroupStrings": {name: spaced(name) for name in groups},
        "PropertyNames": {name: row["text"] or name for name, row in printer.items()},
        "PropertyNameStrings": {name: row["display"] or spaced(name)
                                for name, row in printer.items()},
        "AppPropertyNames": {name: row["text"] or name for name, row in own.items()},
        "AppPropertyGroups": {name: name for name in APP_GROUPS},
    })
    name_tables(folder, "AppPropertyNameStrings.cpp", {
        "AppPropertyNameStrings": {name: row["display"] or spaced(name)
                                   for name, row in own.items()},
        "AppPropertyGroupStrings": APP_GROUPS,
    })
    name_tables(folder, "FeatureNames.cpp", {"FeatureNames": feature_texts})

    name_texts = {row["text"] or row["name"]: row["display"] or spaced(row["name"])
                  for row in rows if "<" not in row["name"]}
    group_texts = {name: spaced(name) for name in groups} | APP_GROUPS
    write(folder / "DisplayTexts.cpp", "\n".join(
        ['#include "property/DisplayTexts.h"', "",
         "static constexpr DisplayText names[] = {"]
        + [f"    {{{text(key)}, {text(value)}}}," for key, value in sorted(name_texts.items())]
        + ["};", "", "static constexpr DisplayText groups[] = {"]
        + [f"    {{{text(key)}, {text(value)}}}," for key, value in sorted(group_texts.items())]
        + ["};", "", "const std::span<const DisplayText> nameDisplayTexts = names;",
           "const std::span<const DisplayText> groupDisplayTexts = groups;", ""]))

    pages = dict(feature_texts)
    pages.update({name: name[0].upper() + name[1:] for name in PAGE_FEATURES})
    write(folder / "KCFeatures.qml", "\n".join(
        ["pragma Singleton", "import QtQml", "", "QtObject {"]
        + [f"    readonly property string {name}: {text(value)}" for name, value in pages.items()]
        + ["}", ""]))

    columns = ["component", "group", "name", "type", "kind", "healthy", "limits", "feature"]
    data = ['#include "simulator/PropertyData.h"', "", "const TableRow propertyRows[] = {"]
    for row in rows:
        if row["component"] == "Application" or not row["type"]:
            continue
        row = dict(row, nameText=row["display"] or spaced(row["name"]),
                   groupText=spaced(row["group"]))
        data.append("    {" + ", ".join(text(row[column]) for column in
                                        columns + ["nameText", "groupText"]) + "},")
    data += ["};", "const std::size_t propertyRowCount = std::size(propertyRows);", "",
             "const FeatureRow featureRows[] = {"]
    data += [f"    {{{text(name)}, {text(value)}}}," for name, value in pages.items()]
    data += ["};", "const std::size_t featureRowCount = std::size(featureRows);", ""]
    write(folder / "PropertyData.cpp", "\n".join(data))


main()
