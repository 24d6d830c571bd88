/*
 * Checks a boolean property that is true while at least one registered member is, and a variant
 * whose value can be cleared. Members report their changes to the aggregate, which tells its own
 * callbacks when its value changes. The tests also cover the limit on members, lifetime, and
 * reports from several threads.
 */
#include "property/ReadOnlyAggregateBoolProperty.h"
#include "support/TestMain.h"

#include <thread>

class AggregatePropertyTest : public QObject {
    Q_OBJECT

    static std::shared_ptr<BoolProperty> Member(bool value) {
        return std::make_shared<BoolProperty>(value, "member", "", "", "");
    }

    template <typename Aggregate> static std::shared_ptr<Aggregate> Make(bool value = false) {
        return std::make_shared<Aggregate>(value, "any", "", "", "");
    }

private slots:
    void IsTrueWhileAnyMemberIs() {
        const auto any = Make<ReadOnlyAggregateBoolProperty>();
        QList<bool> told;
        any->AddCallback([&](const auto &) { told += any->GetValue(); });
        const auto first = Member(true), second = Member(false);
        any->Register(nullptr);
        any->Register(first);
        any->Register(second);
        second->SetValue(true);
        QCOMPARE(any->GetNumberOfAggregatesSet(), 2);
        first->SetValue(false);
        // The write is accepted, but second is still true and keeps the value true.
        QVERIFY(any->SetValue(false) && any->GetValue());
        second->SetValue(false);
        // True is told when first is registered, false when second, the last true member, turns
        // false. In between at least one member was true, so nothing was told.
        QCOMPARE(told, (QList<bool>{true, false}));
        QVERIFY(any->IsAggregate(first) && !any->IsAggregate(Member(true)) &&
                !any->IsAggregate(nullptr));
    }

    void ClearedValueLastsUntilNextReport() {
        const auto any = Make<ClearableAggregateBoolProperty>(true);
        const auto first = Member(false), second = Member(true);
        any->Register(first);
        QVERIFY(!any->GetValue());
        any->Register(second);
        // Clears the value although second stays true; the next report, which comes from first,
        // makes it true again.
        any->SetValue(false);
        QVERIFY(!any->GetValue());
        first->SetValue(true);
        QVERIFY(any->GetValue());
    }

    void MembersBeyondThirtyTwoAreIgnored() {
        const auto any = Make<ReadOnlyAggregateBoolProperty>();
        for (int i = 0; i < 32; ++i)
            any->Register(Member(false));
        // The thirty-third member: its change must not reach the value.
        const auto last = Member(false);
        any->Register(last);
        last->SetValue(true);
        QVERIFY(!any->GetValue());
    }

    void MemberOutlivesAggregate() {
        const auto member = Member(false);
        // The aggregate dies at the end of this statement; the member's later change must not call
        // into it.
        Make<ReadOnlyAggregateBoolProperty>()->Register(member);
        QVERIFY(member->SetValue(true));
    }

    void LastReportStandsWhateverThreadMadeIt() {
        const auto any = Make<ReadOnlyAggregateBoolProperty>();
        std::vector<std::thread> threads(4);
        for (std::thread &thread : threads)
            thread = std::thread([any] {
                const auto member = Member(false);
                any->Register(member);
                // The last change is number 999, which is odd, so each member ends at false. An
                // earlier true that was reported late would leave the value wrong.
                for (int change = 0; change < 1000; ++change)
                    member->SetValue(change % 2 == 0);
            });
        for (std::thread &thread : threads)
            thread.join();
        QCOMPARE(any->GetNumberOfAggregatesSet(), 0);
        QVERIFY(!any->GetValue());
    }
};

ZEKO_TEST_MAIN(QCoreApplication, AggregatePropertyTest)
#include "AggregatePropertyTest.moc"
