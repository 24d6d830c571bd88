import QtQuick

/// The axes and the curve of a sensor profile.
Canvas {
    required property SensorProfileView page
    readonly property var shown: [page.curvePoints, page.rasterText]

    function drawLine(context, x, y, toX, toY) {
        context.beginPath();
        context.moveTo(x, y);
        context.lineTo(toX, toY);
        context.stroke();
    }

    function drawAxes(context) {
        const bottom = height - page.originY;
        context.strokeStyle = context.fillStyle = "black";
        context.lineWidth = 2;
        drawLine(context, page.originX, bottom, width - page.originX, bottom);
        drawLine(context, page.originX, bottom, page.originX, 0);

        context.lineWidth = 1;
        context.font = "15px sans-serif";
        for (let x = page.originX; x < width - page.originX; x += page.xScale) {
            drawLine(context, x, bottom, x, bottom + 10);
            context.fillText((x - page.originX) * page.xScaleFactor, x - 10, height - 70);
        }
        for (let y = page.originY; y < height; y += page.yScale) {
            drawLine(context, page.originX, height - y, page.originX - 10, height - y);
            context.fillText((y - page.originY) * page.yScaleFactor, 50, height - y + 8);
        }

        context.font = "18px sans-serif";
        context.fillText(page.rasterText, width / 2, height - 30);
        context.save();
        context.translate(30, height / 2);
        context.rotate(-Math.PI / 2);
        context.fillText("ADC", 0, 0);
        context.restore();
    }

    function drawCurve(context) {
        const bottom = height - page.originY;
        context.strokeStyle = Qt.rgba(0.4, 0.6, 0.8, 1);
        context.lineWidth = 2;
        context.beginPath();
        context.moveTo(page.originX, bottom);
        for (let i = 0; i < Math.min(page.curvePoints.length, page.maxValueX); i += page.xScaleFactor)
            context.lineTo(page.originX + i / page.xScaleFactor, bottom - page.curvePoints[i] / page.yScaleFactor);
        context.stroke();
    }

    onShownChanged: requestPaint()
    onPaint: {
        const context = getContext("2d");
        context.clearRect(0, 0, width, height);
        drawAxes(context);
        if (page.curvePoints.length > 0)
            drawCurve(context);
    }
}
