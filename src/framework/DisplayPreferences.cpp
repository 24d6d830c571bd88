#include "framework/DisplayPreferences.h"

void DisplayPreferences::SetScreenResolution(unsigned width, unsigned height) {
    screenResolutionWidth = Bind(Application::DisplayPreferences::ScreenResolutionWidth, width);
    screenResolutionHeight = Bind(Application::DisplayPreferences::ScreenResolutionHeight, height);
    // What an earlier screen left in the preference file doesn't count.
    screenResolutionWidth->SetValue(width);
    screenResolutionHeight->SetValue(height);
}
