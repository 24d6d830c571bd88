import KCScreens

/// The steps that the configuration lists, by their keys. Each opens a page under its key.
MenuListSingleLine {
    id: root

    required property var keys
    /// For all steps without a page of their own.
    required property url generalPage

    function nameOf(key) {
        const name = KQMaintenanceConfigParser.getMenuDisplayString(key);
        return name === "" ? key : qsTranslate("MaintenanceMessage", name) + KQLanguageSupport.retranslate;
    }

    function pageOf(key) {
        // Fingers go to its blades: the printer has to hold it.
        if (key.includes("Cutter"))
            return Qt.resolvedUrl("ReplaceCutterPage.qml");
        const page = KQMaintenanceConfigParser.getAlternateQmlName(key);
        const isNamed = !KQMaintenanceConfigParser.isUseDefaultQml(key) && /^\w+$/.test(page);
        return isNamed ? Qt.resolvedUrl(page + ".qml") : generalPage;
    }

    function handleBack() {
        const page = keys.map(key => dynamicItem(key)).find(page => page?.visible);
        if (page)
            page.handleBack();
        else
            close();
        return true;
    }

    model: keys.map((key, position) => [position, nameOf(key), ""])
    onSelected: position => {
        const key = keys[position];
        // The configuration may name a page that does not exist.
        if (!showDynamicItem(key, pageOf(key), root))
            showDynamicItem(key, generalPage, root);
    }
}
