import QtQuick

/// A list that stops at its ends.
ListView {
    id: root

    // A ListView begins anew with each model.
    function fill(rows) {
        keepPlace(first => {
            model = rows;
            return first;
        });
    }

    /// "change" takes the place of the first row in sight, which then stays there, and gives its new one or -1. A list at
    /// its top stays there.
    function keepPlace(change) {
        const first = atYBeginning ? -1 : indexAt(0, contentY);
        if (first < 0) {
            change(first);
            positionViewAtBeginning();
            return;
        }
        const hidden = contentY - itemAtIndex(first).y;
        const place = change(first);
        forceLayout();
        // A list that rolls would stop.
        if (place < 0 || itemAtIndex(place)?.y === contentY - hidden)
            return;
        positionViewAtIndex(place, ListView.Beginning);
        contentY += hidden;
        returnToBounds();
    }

    /// Begins at the first row, unless the choice would not be seen with what follows it.
    function showChoice(position) {
        positionViewAtBeginning();
        forceLayout();
        if (position >= 0 && contentHeight > height)
            positionViewAtIndex(Math.min(position + 2, count - 1), ListView.Contain);
    }

    clip: true
    boundsBehavior: Flickable.StopAtBounds
}
