import QtQuick

/// A list that stops at its ends.
ListView {
    id: root

    // A ListView begins anew with each model. The user stays where he was.
    function fill(rows) {
        const first = atYBeginning ? -1 : indexAt(0, contentY);
        const hidden = first < 0 ? 0 : contentY - itemAtIndex(first).y;
        model = rows;
        if (first < 0)
            return;
        positionViewAtIndex(first, ListView.Beginning);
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

    // Else the highlight grows for two seconds, though there is none to see, and draws all the time.
    highlightResizeDuration: 0
    clip: true
    boundsBehavior: Flickable.StopAtBounds
    // Else it counts as moving for a while at its end, and its rows get no touch.
    rebound: Transition {}
}
