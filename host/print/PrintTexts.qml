pragma Singleton
import QtQml

QtObject {
    /// Empty while nobody knows the number.
    function labels(count) {
        return count === 0 || count === 2147483647 ? ""
            : (count === 1 ? qsTr("1 label") : qsTr("%1 labels").arg(count)) + KQLanguageSupport.retranslate;
    }
}
