#!/usr/bin/env python3
"""Makes the name tables and the simulated printer's data from properties.tsv and features.tsv.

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
        return list(csv.DictReader(file, delimiter="\t", quoting=csv.QUOTE_NONE))


def spaced(name):
    return re.sub(r"(?<=[a-z0-9])(?=[A-Z])|(?<=[A-Z])(?=[A-Z][a-z])", " ", name)


def text(value):
    return '"' + value.replace("\\", "\\\\").replace('"', '\\"') + '"'


def write(path, content):
    """Keeps the file's time when nothing changed, so that nothing is built for it."""
    if not path.exists() or path.read_text(encoding="utf-8") != content:
        path.write_text(content, encoding="utf-8")


def table_pair(folder, file, tables):
    header = ["#pragma once", "", "#include <string>", ""]
    # Protected, the library reaches them without a symbol that the program must look up at its start.
    source = ["#include <string>", "", "#pragma GCC visibility push(protected)", f'#include "{file}.h"', ""]
    for namespace, entries in tables:
        header += [f"namespace {namespace} {{"]
        header += [f"extern const std::string {name};" for name in entries]
        header += ["}", ""]
        source += [f"namespace {namespace} {{"]
        source += [f"const std::string {name} = {text(value)};" for name, value in entries.items()]
        source += ["}", ""]
    write(folder / f"{file}.h", "\n".join(header))
    write(folder / f"{file}.cpp", "\n".join(source))


def names_of(rows, table):
    found = {row["name"]: row for row in rows if row["table"] == table}
    return {name: found[name] for name in sorted(found)}


def main():
    properties, features, folder = map(pathlib.Path, sys.argv[1:])
    folder.mkdir(parents=True, exist_ok=True)
    rows = rows_of(properties)
    feature_texts = {row["name"]: row["text"] or row["name"][0].upper() + row["name"][1:]
                     for row in rows_of(features)}

    printer = names_of(rows, "PropertyNames")
    own = names_of(rows, "AppPropertyNames")
    groups = sorted({row["group"] for row in rows
                     if row["group"].isidentifier() and row["group"] not in APP_GROUPS})
    table_pair(folder, "Names", [
        ("ComponentIdentifiers", {name: name for name in COMPONENTS}),
        ("ComponentIdentifierStrings", {name: spaced(name) for name in COMPONENTS}),
        ("PropertyGroups", {name: name for name in groups}),
        ("PropertyGroupStrings", {name: spaced(name) for name in groups}),
        ("PropertyNames", {name: row["text"] or name for name, row in printer.items()}),
        ("PropertyNameStrings",
         {name: row["display"] or spaced(name) for name, row in printer.items()}),
        ("AppPropertyNames", {name: row["text"] or name for name, row in own.items()}),
        ("AppPropertyGroups", {name: name for name in APP_GROUPS}),
    ])
    table_pair(folder, "AppPropertyNameStrings", [
        ("AppPropertyNameStrings", {name: row["display"] or name for name, row in own.items()}),
        ("AppPropertyGroupStrings", APP_GROUPS),
    ])
    table_pair(folder, "FeatureNames", [("FeatureNames", feature_texts)])

    name_texts = {row["text"] or name: row["display"] or spaced(name)
                  for name, row in printer.items()}
    name_texts.update({row["text"] or name: row["display"] or name for name, row in own.items()})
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

    columns = ["component", "group", "name", "type", "kind", "healthy", "range", "feature"]
    data = ['#include "simulator/PropertyData.h"', "", "const PropertyRow propertyRows[] = {"]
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
