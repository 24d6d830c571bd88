#pragma once

class QQmlEngine;

/// Gives QML the label items EditorLabel and TemplateLabel, and the objects that open, fill in and
/// print a design. They live as long as the engine.
void AddLabels(QQmlEngine &engine);
