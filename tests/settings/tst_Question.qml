import QtQuick
import Settings
import "../support"

TestScreen {
    id: screen

    property string told: ""

    Component {
        id: page

        Item {
            id: asking

            property bool isReady: true
            readonly property Question question: Question {
                when: asking.isReady
                buttons: KQMessagePresenter.yesNoButtons()
                onAnswered: accepted => screen.told += accepted ? "yes " : "no "
                onUnanswered: screen.told += "unanswered "
            }
        }
    }

    PageTest {
        name: "Question"

        function test_onlyAnAnswerCounts_data() {
            return [
                { tag: "answer", end: () => answer("Yes"), told: "yes " },
                { tag: "its reason ends", end: shown => shown.isReady = false, told: "unanswered " },
                { tag: "its page goes", end: shown => shown.destroy(), told: "unanswered " },
                { tag: "too late to ask", early: shown => shown.isReady = false, told: "unanswered " }
            ];
        }

        function test_onlyAnAnswerCounts(row) {
            screen.told = "";
            const shown = createTemporaryObject(page, screen);
            row.early?.(shown);
            shown.question.ask();
            compare(KQMessagePresenter.activeMessage, !row.early);
            row.end?.(shown);
            tryVerify(() => !KQMessagePresenter.activeMessage);
            // What happens later changes nothing.
            if (shown)
                shown.isReady = !shown.isReady;
            compare(screen.told, row.told);
        }
    }
}
