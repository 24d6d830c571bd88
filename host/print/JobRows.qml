import QtQuick
import KCControls

/// A list of jobs by their paths. Each keeps its row while others come and go: a new one would lose the finger on it.
KCListView {
    id: root

    /// What the rows hold. To read it there takes far longer.
    property var paths: []

    /// A job may be in it twice.
    function show(newPaths) {
        keepPlace(first => {
            const firstPath = paths[first];
            change(paths.slice(), newPaths);
            paths = newPaths;
            return newPaths.indexOf(firstPath);
        });
    }

    function change(old, newPaths) {
        for (let row = 0; row < newPaths.length; ++row) {
            const path = newPaths[row];
            if (path === old[row])
                continue;
            while (row < old.length && !newPaths.includes(old[row], row)) {
                rows.remove(row);
                old.splice(row, 1);
            }
            if (row === old.length) {
                rows.append(newPaths.slice(row).map(path => ({ path })));
                return;
            }
            const place = old.indexOf(path, row);
            if (place < 0) {
                rows.insert(row, { path });
                old.splice(row, 0, path);
            } else if (place > row) {
                // Those that it has passed move: the list would not follow it.
                rows.move(row, row + 1, place - row);
                old.splice(row, 0, ...old.splice(place, 1));
            }
        }
        if (old.length > newPaths.length)
            rows.remove(newPaths.length, old.length - newPaths.length);
    }

    model: ListModel {
        id: rows
    }
}
