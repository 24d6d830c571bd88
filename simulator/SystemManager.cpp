/*
 * Lets clients set the date and time by keeping only the distance to the machine's clock, in
 * seconds, and handing it to TimeUtilities. A text that is no valid time is logged and changes
 * nothing.
 */
#include "simulator/Reactions.h"

#include "PropertyGroups.h"
#include "PropertyNames.h"
#include "engine/TimeUtilities.h"
#include "simulator/Log.h"

#include <QDateTime>
#include <QStringList>

#include <cmath>

using namespace PropertyGroups;
using namespace PropertyNames;

void AddSystemReactions(Component &system, Component &control) {
    // The machine's own clock is never set.
    control.Offer("Clock", "SecondsAhead", "int32", 0);
    control.Keep("Clock", "SecondsAhead");
    const auto follow = [&control] {
        TimeUtilities::secondsAhead = static_cast<int>(control.Number("Clock", "SecondsAhead"));
    };
    // An offset kept from an earlier run has to count from the start, not just after the next set.
    follow();
    system.On(General, SetSystemDateTime, [&system, &control, follow] {
        const QString text = QString::fromStdString(system.Text(General, SetSystemDateTime));
        // The day comes first: "3:1:2030:9:5:0" is 3 January 2030, 9:05.
        const QDateTime time = QDateTime::fromString(text, "d:M:yyyy:h:m:s");
        if (!time.isValid())
            return Log("cannot set the clock to " + text.toStdString());
        // Up to whole seconds, or the clock would first show the minute before.
        control.Set(
            "Clock", "SecondsAhead",
            static_cast<int>(std::ceil(QDateTime::currentDateTime().msecsTo(time) / 1000.0)));
        follow();
    });
}
