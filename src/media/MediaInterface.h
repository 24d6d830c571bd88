#pragma once

#include "media/MediaModel.h"

/// The labels as the printer reports them.
class MediaInterface : public MediaModel {
public:
    static std::shared_ptr<MediaInterface> Create(const std::shared_ptr<PropertyManager> &manager,
                                                  const std::shared_ptr<VOXLServerAgent> &client);

    /// The size on which ZPL scripts are laid out.
    unsigned GetLabelWidthZpl() const;
    unsigned GetLabelHeightZpl() const;
    bool IsContinuous() const;

    Bound<UInt32Property> zplLabelWidthInMils;
    Bound<UInt32Property> zplLabelHeightInMils;
    Bound<UInt32Property> substrateMode;
    Bound<UInt32Property> haldenLabelRollType;

private:
    MediaInterface(const std::shared_ptr<PropertyManager> &manager,
                   const std::shared_ptr<VOXLServerAgent> &client);

    void UpdateMediaExists();
};
