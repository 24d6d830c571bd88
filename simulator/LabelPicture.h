#pragma once

#include <QImage>

#include <string>

class JSONPrintJob;

/// What a page of a job looks like; null for a page without a picture.
QImage PictureOf(JSONPrintJob &page);
QImage PictureOfPage(const std::string &pageFile);
QImage PictureOfBitmap(const std::string &packed);

/// Keeps what the printer has printed, so that developers see it: R/run/printed/1.png and so on,
/// the last hundred labels.
void KeepPrinted(const QImage &label);
