import QtTest

/// Test functions for what a TestScreen shows. Every script error fails them.
TestCase {
    when: windowShown

    function init() {
        failOnWarning(/.*/);
    }
}
