import QtQuick
import KCSupport

/// The base of every page. It fills its parent, takes the touches that its content leaves, and opens
/// further pages by name. A page may replace any of the functions.
Rectangle {
    id: root

    /// The pages that this one has opened, by name. They live as long as this page, whatever their parent.
    /// Names may come from a file: without a prototype, even "constructor" names nothing else.
    property var dynobjects: Object.create(null)
    property bool blockBackground: true
    /// What this page opens as a menu
    property var subPages: null
    /// Titles and rows are made from then on: a page within another may never be opened.
    readonly property alias wasShown: life.wasShown

    signal pageShown()
    signal pageHidden()

    /// Opens the page over those that are open already.
    function showDynamicItem(name, url, parent, feature) {
        if (feature !== undefined && !KQFeatures.exists(feature))
            return undefined;
        if (!dynobjects[name]) {
            const component = Qt.createComponent(url, Component.PreferSynchronous);
            const page = component.createObject(parent, { objectName: name, visible: false });
            if (!page) {
                console.warn(component.errorString());
                return undefined;
            }
            dynobjects[name] = page;
        }
        const page = dynobjects[name];
        const front = frontPage();
        if (front && front !== page)
            page.z = front.z + 1;
        page.visible = true;
        return page;
    }

    /// Where Back and Home go: the page that was opened last, by this one or by a page that lies in it.
    function frontPage() {
        const opened = Object.values(dynobjects).filter(page => page.visible).sort((one, other) => other.z - one.z);
        return subPages?.openPage() ?? opened[0] ?? Array.from(children).map(child => child.frontPage?.()).find(page => page);
    }

    function dynamicItem(name) {
        return dynobjects[name];
    }

    function dynamicItemVisible(name) {
        return KCFunctional.dynamicItemVisible(name, dynobjects);
    }

    function close() {
        visible = false;
        if (life.awaitsClose) {
            life.awaitsClose = false;
            handleClose();
        }
    }

    /// Closes this page and all within, and they store nothing.
    function forget() {
        forgetWithin(root);
        for (const name in dynobjects)
            dynobjects[name].forget();
        visible = false;
    }

    function forgetWithin(item) {
        for (const part of Array.from(item.data)) {
            if (part instanceof PageLife)
                part.forget();
            else if (part instanceof Item)
                forgetWithin(part);
        }
    }

    function handleBack() {
        const front = frontPage();
        if (!front || front.handleBack() === false)
            close();
        return true;
    }

    function handleHome() {
        frontPage()?.handleHome();
        close();
    }

    function handleClose() {
    }

    implicitWidth: parent ? parent.width : 0
    implicitHeight: parent ? parent.height : 0
    color: KCStyle.white

    Component.onDestruction: {
        // Those that lay in this page may have gone already.
        for (const name in dynobjects)
            dynobjects[name].destroy?.();
    }

    PageLife {
        id: life

        page: root
        onPageShown: {
            root.pageShown();
            KCFunctional.clearAwayLater();
        }
        onPageHidden: root.pageHidden()
    }

    KCTouchShield {
        enabled: root.blockBackground
    }
}
