import QtQuick
import KCControls

/// A list of jobs by their paths. Each keeps its row while others come and go: a new one would lose the finger on it.
KCListView {
    id: root

    /// What the rows hold. To read it there takes far longer.
    property var paths: []

    /// A job may be in it twice. The first row in sight stays where it is, and a list at its top stays there.
    function show(newPaths) {
        const first = atYBeginning ? null : itemAt(0, contentY);
        const top = first ? first.y - contentY : 0;
        change(paths.slice(), newPaths);
        paths = newPaths;
        if (!first) {
            positionViewAtBeginning();
            return;
        }
        forceLayout();
        // A row that has gone has no parent. And a list that rolls would stop.
        if (first.parent && first.y - contentY !== top) {
            contentY = first.y - top;
            returnToBounds();
        }
    }

    function change(old, newPaths) {
        for (let row = 0; row < newPaths.length; ++row) {
            const path = newPaths[row];
            while (row < old.length && old[row] !== path && !newPaths.includes(old[row], row)) {
                rows.remove(row);
                old.splice(row, 1);
            }
            if (old[row] === path)
                continue;
            if (row === old.length) {
                rows.append(newPaths.slice(row).map(path => ({ path })));
                return;
            }
            if (old[row + 1] === path) {
                // The one that it has passed moves: the list would not follow it.
                rows.move(row, row + 1, 1);
                old.splice(row, 2, path, old[row]);
            } else {
                // One that has passed several is made anew: to move them all at once can crash a ListView.
                rows.insert(row, { path });
                old.splice(row, 0, path);
            }
        }
        if (old.length > newPaths.length)
            rows.remove(newPaths.length, old.length - newPaths.length);
    }

    model: ListModel {
        id: rows
    }
}
