#pragma once

#include "core/Features.h"

#include <algorithm>
#include <functional>
#include <initializer_list>
#include <memory>

/// One step of a sequence that the subsystems fill together, each with a table of its own.
template <typename Subject> struct Row {
    int place;           ///< in the whole sequence
    std::string feature; ///< the step is left out on a printer without it
    std::function<void(Subject &)> function;
};

/// In place of a feature.
inline constexpr const char *Always = "";

template <typename Subject> using Rows = std::vector<Row<Subject>>;

/// Runs the tables as one sequence. Steps of equal place keep the order of the tables.
template <typename Subject>
void RunRows(Subject &subject, std::initializer_list<Rows<Subject>> tables) {
    Rows<Subject> sequence;
    for (const auto &table : tables)
        std::ranges::copy_if(table, std::back_inserter(sequence), [](const auto &row) {
            return row.feature.empty() || Features::GetInstance()->Exists(row.feature);
        });
    std::ranges::stable_sort(sequence, {}, &Row<Subject>::place);
    for (const auto &row : sequence)
        row.function(subject);
}

/// Most models are made from the property manager and the client alone.
template <typename Model, typename Manager, typename Client>
std::shared_ptr<Model> MakeModel(const Manager &manager, const Client &client) {
    if constexpr (requires { Model::Create(manager, client); })
        return Model::Create(manager, client);
    else
        return std::make_shared<Model>(manager, client);
}
