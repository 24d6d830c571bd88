.pragma library

// Places for labels on a surface that may hold thousands of them. Only those in the window have an
// item. A surface has the arrays allLabels and visibleLabels, and createLabel(slot), which makes the
// item of a place and has it draw.

function lay(surface, count, columns, x, y, stepX, stepY, labelAt) {
    const slots = [];
    for (let row = 0; slots.length < count; ++row)
        for (let column = 0; column < columns && slots.length < count; ++column)
            slots.push({ isVisible: false, index: labelAt(row, column), xPos: x + column * stepX, yPos: y + row * stepY });
    surface.allLabels = slots;
}

// Along "xPos" or "yPos", where a label has this size. Without a window nothing is outside.
function update(surface, axis, size, from, to) {
    const slots = surface.allLabels;
    const isBefore = slot => slot[axis] + size < from;
    const isBehind = slot => slot[axis] > to;
    for (const { index } of Array.from(surface.visibleLabels)) {
        if (isBefore(slots[index]) || isBehind(slots[index])) {
            slots[index].isVisible = false;
            surface.deleteLabel(index);
        }
    }

    // They stand in order, and each frame of a scrolling finger comes here: halve until the first one.
    let first = 0;
    for (let end = slots.length; first < end;) {
        const middle = (first + end) >> 1;
        if (isBefore(slots[middle]))
            first = middle + 1;
        else
            end = middle;
    }
    for (let place = first; place < slots.length && !isBehind(slots[place]); ++place) {
        if (slots[place].isVisible)
            continue;
        slots[place].isVisible = true;
        surface.visibleLabels.push({ theLabel: surface.createLabel(slots[place]), index: place });
    }
}

function remove(surface, place) {
    const found = surface.visibleLabels.findIndex(entry => entry.index === place);
    if (found >= 0)
        surface.visibleLabels.splice(found, 1)[0].theLabel.destroy();
}

function clear(surface) {
    for (const { index } of Array.from(surface.visibleLabels))
        surface.deleteLabel(index);
    surface.allLabels = [];
}
