#pragma once

#include "media/BookmarkInterface.h"
#include "property/Mirror.h"

/// The adjustments that the printer keeps for each kind of media, for QML.
class KQBookmarkInterface : public QObject {
    Q_OBJECT
    KQ_MODEL(KQBookmarkInterface, BookmarkInterface)
    KQ_COMMAND(resetCurrentMediaBookmarkSettings, ResetCurrentMediaBookmarkSettings)
    KQ_COMMAND(updateCutterAccessoryBookmark, UpdateCutterAccessoryBookmark)

public:
    using QObject::QObject;
};
