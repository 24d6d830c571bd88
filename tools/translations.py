#!/usr/bin/env python3
"""translations.py [--check]: brings every text of the screen into the German catalogue.

Then translate those marked "unfinished" in host/screen/translations/german.ts, and remove the mark. With
--check nothing is changed: it fails when a text is missing or unfinished.
"""
import subprocess
import sys
import tempfile
import xml.etree.ElementTree as xml
from pathlib import Path

PROJECT = Path(__file__).resolve().parent.parent
CATALOGUE = PROJECT / "host/screen/translations/german.ts"


def update(catalogue):
    subprocess.run(["/usr/lib/qt6/bin/lupdate", "-silent", "host", "src", "-extensions", "qml,cpp,h",
                    "-no-obsolete", "-locations", "none", "-source-language", "en_US",
                    "-ts", catalogue], cwd=PROJECT, check=True, stderr=subprocess.DEVNULL)


def messages(catalogue):
    """Whether it is translated, by context and text."""
    return {(context.findtext("name"), message.findtext("source")):
            message.find("translation").get("type") != "unfinished"
            for context in xml.parse(catalogue).iter("context") for message in context.iter("message")}


def main():
    if sys.argv[1:] != ["--check"]:
        update(CATALOGUE)
        return 0
    with tempfile.TemporaryDirectory() as folder:
        wanted = Path(folder) / CATALOGUE.name
        wanted.write_bytes(CATALOGUE.read_bytes())
        update(wanted)
        present, wanted = messages(CATALOGUE), messages(wanted)
    findings = [f"{context}: not translated: {text}" for (context, text) in wanted
                if not present.get((context, text))]
    print("\n".join(findings))
    if findings:
        print("Run tools/translations.py and translate what is unfinished.")
    return 1 if findings else 0


if __name__ == "__main__":
    sys.exit(main())
