pragma Singleton
import QtQml
import KCSupport

QtObject {
    /// Empty while nobody knows the number.
    function labels(count) {
        return KCCurrentJob.knownLabels(count) === 0 ? ""
            : (count === 1 ? qsTr("1 label") : qsTr("%1 labels").arg(count)) + KQLanguageSupport.retranslate;
    }
}
