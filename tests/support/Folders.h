#pragma once

#include <QString>

/// This checkout and its build. No command of the build names them, so that another checkout builds
/// from the same cache.
extern const char *const ProjectFolder;
extern const char *const BuildFolder;

inline QString InProject(const QString &path) { return ProjectFolder + ('/' + path); }
inline QString InBuild(const QString &path) { return BuildFolder + ('/' + path); }
