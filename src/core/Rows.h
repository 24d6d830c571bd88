#pragma once

#include "core/Features.h"

#include <algorithm>
#include <functional>
#include <memory>
#include <vector>

/// One step of a sequence that the folders of src/ fill together, each with a table of its own.
template <typename Subject> struct Row {
    typename Subject::Step step; ///< a name of the one list that holds the whole order
    std::string feature;         ///< "A or B", "not C": the step is left out on other printers
    std::function<void(Subject &)> function;
};

/// In place of a feature.
inline constexpr const char *Always = "";

template <typename Subject> using Rows = std::vector<Row<Subject>>;

/// Runs the tables as one sequence. Equal steps keep the order of the tables.
template <typename Subject>
void RunRows(Subject &subject, const std::vector<Rows<Subject>> &tables) {
    Rows<Subject> sequence;
    for (const auto &table : tables)
        std::ranges::copy_if(table, std::back_inserter(sequence), [](const auto &row) {
            return Features::GetInstance()->Meet(row.feature);
        });
    std::ranges::stable_sort(sequence, {}, &Row<Subject>::step);
    for (const auto &row : sequence)
        row.function(subject);
}

/// Most models are made from the property manager and the client alone.
template <typename Model, typename Manager, typename Client>
std::shared_ptr<Model> MakeModel(const Manager &manager, const Client &client) {
    if constexpr (requires { Model::Create(manager, client); })
        return Model::Create(manager, client);
    else {
        constexpr bool hasTasks = requires { &Model::tasks; };
        static_assert(!hasTasks, "It needs a Create that uses TaskQueue::Hold.");
        return std::make_shared<Model>(manager, client);
    }
}
