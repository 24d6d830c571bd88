import QtQuick
import Settings

/// Chooses the languages of the screen's keyboard beside that of the texts.
VirtualKeyboardMenuItems {
    id: root

    function store(locales) {
        // All keyboards follow it.
        KQLanguageSupport.activeVirtualKbLocales = locales.join(",");
    }

    leftTitleMenuModel: [Qt.resolvedUrl("TitleComponents/VirtualKeyboardTitleAndIcon.qml")]
    activeLocales: KQLanguageSupport.activeVirtualKbLocales.split(",").filter(locale => locale !== "")
    onSelected: index => {
        const locale = KQLanguageSupport.virtualKbLocale(index);
        if (!activeLocales.includes(locale))
            store([...activeLocales, locale]);
    }
    onDeselect: index => store(activeLocales.filter(locale => locale !== KQLanguageSupport.virtualKbLocale(index)))
}
