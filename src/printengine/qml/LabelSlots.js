.pragma library

// Places for labels on a surface that may hold thousands of them. Only those in the window have an
// item. A surface has the arrays allLabels and visibleLabels, and createLabel(slot), which makes the
// item of a place and has it draw.

function lay(surface, count, columns, x, y, stepX, stepY, labelAt) {
    surface.allLabels = Array.from({ length: count }, (_, place) => ({
        isVisible: false,
        index: labelAt(place),
        xPos: x + place % columns * stepX,
        yPos: y + Math.floor(place / columns) * stepY
    }));
}

// Along "xPos" or "yPos", where a label has this size. Without a window nothing is outside.
function update(surface, axis, size, from, to) {
    surface.allLabels.forEach((slot, place) => {
        const isOutside = slot[axis] + size < from || slot[axis] > to;
        if (slot.isVisible !== isOutside)
            return;
        slot.isVisible = !isOutside;
        if (isOutside)
            surface.deleteLabel(place);
        else
            surface.visibleLabels.push({ theLabel: surface.createLabel(slot), index: place });
    });
}

function remove(surface, place) {
    const found = surface.visibleLabels.findIndex(entry => entry.index === place);
    if (found >= 0)
        surface.visibleLabels.splice(found, 1)[0].theLabel.destroy();
}

function clear(surface) {
    surface.allLabels.forEach((slot, place) => {
        if (slot.isVisible)
            surface.deleteLabel(place);
    });
    surface.allLabels = [];
}
