#pragma once

#include "core/ModelRows.h"
#include "framework/FacadeRows.h"
#include "settings/SettingsRows.h"

/// What a folder of src/ brings: its models, their facades, and the objects of the Settings
/// plug-in with theirs.
struct Subject {
    Rows<ModelSetup> models{};
    Rows<AppFacades> facades{};
    Rows<SettingsObjects> settings{};
};

// Each in the Rows.cpp of its folder.
Subject Accessories();
Subject Files();
Subject FileImports();
Subject SupplyFiles();
Subject ManualJobs();
Subject JobQueue();
Subject SpooledJobs();
Subject JobStore();
Subject Mechanics();
Subject Media();
Subject Network();
Subject WirelessNetwork();
Subject PrinterState();
Subject Rfid();
Subject Settings();
Subject Framework();
Subject TestStrips();

/// The rows of all of them that belong to one sequence, such as &Subject::models.
template <typename Table> std::vector<Table> RowsOfSubjects(Table Subject::*table) {
    std::vector<Table> tables;
    for (const auto subject : {Accessories, Files, FileImports, SupplyFiles, ManualJobs, JobQueue,
                               SpooledJobs, JobStore, Mechanics, Media, Network, WirelessNetwork,
                               PrinterState, Rfid, Settings, Framework, TestStrips})
        tables.push_back(subject().*table);
    return tables;
}
