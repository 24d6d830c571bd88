#pragma once

#include "teststrips/TestStrip.h"

/// What the strip with the pattern of dots is made from.
class PixelArrayTestStrip : public TestStrip {
public:
    using TestStrip::TestStrip;
};
