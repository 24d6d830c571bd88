#!/usr/bin/env python3
"""translations.py TABLE FOLDER: writes a catalogue for each language of the table into the folder.

A row has the language and its translations; the first row has the texts themselves."""
import sys
from pathlib import Path
from xml.sax.saxutils import escape

CONTEXTS = ["InvalidBarcodeDataPopup", "TemplateFieldsOrganizer", "InvalidBarcodeDataEnteredPopup"]


def main():
    table, folder = map(Path, sys.argv[1:])
    rows = [line.split("\t") for line in table.read_text(encoding="utf-8").splitlines()]
    texts = rows[0][1:]
    folder.mkdir(parents=True, exist_ok=True)
    for language, *translations in rows[1:]:
        messages = "".join(
            f"<context><name>{context}</name><message><source>{escape(text)}</source>"
            f"<translation>{escape(translation)}</translation></message></context>\n"
            for context, text, translation in zip(CONTEXTS, texts, translations, strict=True))
        (folder / f"{language}.ts").write_text(
            f'<?xml version="1.0" encoding="utf-8"?>\n<TS version="2.1">\n{messages}</TS>\n',
            encoding="utf-8")


if __name__ == "__main__":
    main()
