#pragma once

/// Writes what the label sensor reads along five labels. False when the file cannot be written.
bool WriteLabelProfile();
