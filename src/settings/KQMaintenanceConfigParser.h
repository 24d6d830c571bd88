/*
 * Gives QML read access to the maintenance configuration. ConnectModel prepares the parser and
 * only then stores it in the model; from there each invokable method passes a member function of
 * the parser to Ask, which calls it with the optional key. Until the model is set, the answers are
 * empty.
 */
#pragma once

#include "property/Mirror.h"
#include "settings/MaintenanceConfigParser.h"

/// The steps of maintenance for QML.
class KQMaintenanceConfigParser : public QObject {
    Q_OBJECT

    using Parser = MaintenanceConfigParser;

public:
    using QObject::QObject;

    static void ConnectModel(const std::shared_ptr<KQMaintenanceConfigParser> &facade,
                             const std::shared_ptr<MaintenanceConfigParser> &parser) {
        // With either one missing nothing happens, and an earlier model stays.
        if (!facade || !parser)
            return;
        // Filled before a page can ask: its questions change the table too.
        parser->InitializeMaintenanceConfigTable();
        parser->ReadMaintenanceConfigFile();
        facade->model.Set(parser);
    }

    // False can also mean that there is no parser yet; a page cannot tell the two apart.
    Q_INVOKABLE bool hasCleaningConfiguration() const {
        return Ask(&Parser::HasCleaningConfiguration);
    }
    Q_INVOKABLE bool hasPartReplacementConfiguration() const {
        return Ask(&Parser::HasPartReplacementConfiguration);
    }
    Q_INVOKABLE bool hasCleanInkCartridgesConfiguration() const {
        return Ask(&Parser::HasCleanInkCartridgesConfiguration);
    }
    Q_INVOKABLE bool hasAlignPrintheadConfiguration() const {
        return Ask(&Parser::HasAlignPrintheadConfiguration);
    }
    Q_INVOKABLE bool hasPrintTestLabelConfiguration() const {
        return Ask(&Parser::HasPrintTestLabelConfiguration);
    }
    // The key goes through Ask unchanged as a QString.
    Q_INVOKABLE bool isUseDefaultQml(const QString &key) const {
        return Ask(&Parser::IsUseDefaultQml, key);
    }
    Q_INVOKABLE QStringList getCleaningConfiguration() const {
        return Ask(&Parser::GetCleaningConfiguration);
    }
    Q_INVOKABLE QStringList getPartReplacementConfiguration() const {
        return Ask(&Parser::GetPartReplacementConfiguration);
    }
    Q_INVOKABLE QString getMenuDisplayString(const QString &key) const {
        return Ask(&Parser::GetMenuDisplayString, key);
    }
    Q_INVOKABLE QString getInstructionHeader(const QString &key) const {
        return Ask(&Parser::GetInstructionHeader, key);
    }
    Q_INVOKABLE QString getInstructionText(const QString &key) const {
        return Ask(&Parser::GetInstructionText, key);
    }
    Q_INVOKABLE QString getAlternateQmlName(const QString &key) const {
        return Ask(&Parser::GetAlternateQmlName, key);
    }

private:
    /// False, an empty list or an empty text while there is no parser.
    template <typename Question, typename... Key>
    std::invoke_result_t<Question, Parser &, const Key &...> Ask(Question question,
                                                                 const Key &...key) const {
        const auto parser = model.Get();
        // Empty braces build the result type of the question, so a question added here must return
        // something that can be made from them, such as a bool, a QString or a QStringList.
        if (!parser)
            return {};
        // The key pack may be empty, so one template serves questions with and without a key.
        return std::invoke(question, *parser, key...);
    }

    ModelRef<MaintenanceConfigParser> model;
};
