import QtQuick

/// A list that stops at its ends.
ListView {
    id: root

    // A ListView begins anew with each model. The user stays where he was: "placeOf" tells where a row has gone.
    function fill(rows, placeOf = place => place) {
        const first = atYBeginning ? -1 : indexAt(0, contentY);
        if (first < 0) {
            model = rows;
            return;
        }
        const hidden = contentY - itemAtIndex(first).y;
        const place = placeOf(first);
        model = rows;
        positionViewAtIndex(place < 0 ? first : place, ListView.Beginning);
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
