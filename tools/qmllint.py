#!/usr/bin/env python3
"""qmllint.py MODULES FILE…: runs qmllint and prints what it finds. MODULES is the build's qml folder.

The files are those that the build copies there: only beside their qmldir are singletons known.
qmllint knows no context objects: access to names that begin with KQ is no finding. The types that C++
registers by hand are described in qmltypes/.
"""
import re
import subprocess
import sys
from pathlib import Path

FINDING = re.compile(r"^\w+: (.+?):(\d+):(\d+): (.*)", re.MULTILINE)


def own_texts(path):
    """KCText shows names as they came. Read as markup, an image in one is fetched from where it says."""
    if path.endswith("/KCText.qml"):
        return
    for number, line in enumerate(Path(path).read_text(encoding="utf-8").splitlines(), 1):
        if re.match(r" *([\w. ]+: *)?Text \{", line):
            yield f"Warning: {path}:{number}: Text in place of KCText"


# What the fields of a template find in the page around them.
TEMPLATE_PAGE = {"previewArea", "keypad", "setKeypad", "hideKeypad", "clearKeypad", "scrollTo", "templateMain",
                 "setTemplateTextAndRefocus", "theFieldsControl", "theEditorControl"}


def is_context_object(path, line, column, message):
    if not message.startswith("Unqualified access"):  # later versions add "[unqualified]"
        return False
    with open(path, encoding="utf-8") as file:
        name = re.match(r"\w+", file.read().splitlines()[int(line) - 1][int(column) - 1:])[0]
    return name.startswith("KQ") or ("/KCPrintEngine/" in path and name in TEMPLATE_PAGE)


def main():
    modules, *files = sys.argv[1:]
    command = ["/usr/lib/qt6/bin/qmllint", "--unused-imports", "warning", "-I", modules,
               "-I", Path(__file__).parent / "qmltypes", *files]
    lint = subprocess.run(command, stderr=subprocess.PIPE, text=True)
    findings = [match[0] for match in FINDING.finditer(lint.stderr)
                if not is_context_object(*match.groups())]
    findings += [text for path in files for text in own_texts(path)]
    if lint.returncode < 0:  # Version 6.4 crashes on "?.[", for one.
        findings.append(f"qmllint crashed with signal {-lint.returncode}")
    print("\n".join(findings))
    return 1 if findings else 0


if __name__ == "__main__":
    sys.exit(main())
