/*
 * Binds five texts and a flag of Application::UserError to members, through which
 * KQMessagePresenter tells what the screen shows. The presenter sets all of them when it shows an
 * error and blanks them when there is none.
 */
#pragma once

#include "properties/Application.h"
#include "property/PrinterModel.h"

/// Tells the printer which user error the screen shows.
class DisplayedErrorInterface : public PrinterModel {
public:
    static std::shared_ptr<DisplayedErrorInterface>
    Create(const std::shared_ptr<PropertyManager> &manager) {
        return std::make_shared<DisplayedErrorInterface>(manager);
    }
    // PrinterModel gets null where LightBar hands over its VOXLServerAgent.
    explicit DisplayedErrorInterface(const std::shared_ptr<PropertyManager> &manager)
        : PrinterModel(manager, nullptr) {}
    virtual ~DisplayedErrorInterface() = default;

    Bound<StringProperty> title = Bind(Application::UserError::DisplayedErrorTitle);
    Bound<StringProperty> body = Bind(Application::UserError::DisplayedErrorBody);
    Bound<StringProperty> remedy = Bind(Application::UserError::DisplayedErrorRemedy);
    Bound<StringProperty> shortTitle = Bind(Application::UserError::DisplayedErrorShortTitle);
    Bound<StringProperty> severity = Bind(Application::UserError::DisplayedErrorSeverity);
    // True while the shown error has the button type OKButtonWithResponse, false for other errors
    // and for none.
    Bound<BoolProperty> okButtonActive = Bind(Application::UserError::OkButtonActive);
};
