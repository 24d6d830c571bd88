/*
 * Checks events and threads together, with most weight on shutdown: who may destroy an object
 * while a thread still uses it, and in which order. Flag events carry several bits and can be
 * waited on for any of them, simple events carry one signal, and system events are shared by name.
 */
#include "engine/Events.h"
#include "engine/Threads.h"
#include "support/TestMain.h"

class EventsTest : public QObject {
    Q_OBJECT

private slots:
    void AutomaticWaitsConsumeWhatTheyReport() {
        for (const auto reset : {EventFactory::Reset::Automatic, EventFactory::Reset::Manual}) {
            const auto event = EventFactory::GetUniqueEvent(reset);
            event->Set(1 | 2 | 4);
            // The event holds 7, so waiting for 1, 2 or 8 reports 3. An automatic event clears
            // just those two bits and the next wait gives 0; a manual one still gives 3. Bit 4 was
            // not reported and stays set in both.
            QCOMPARE(event->WaitAny(1 | 2 | 8), 3u);
            const bool automatic = reset == EventFactory::Reset::Automatic;
            QCOMPARE(event->WaitAny(1 | 2, 0), automatic ? 0u : 3u);
            QVERIFY(event->IsSignalled(4));
            // IsSignalled wants all the bits asked for, unlike WaitAny: 4 is set but 8 is not.
            QVERIFY(!event->IsSignalled(4 | 8));
        }
    }

    void OwnerEndsAfterItsWorkerReports() {
        struct Owner {
            static void *Work(void *argument) {
                auto *owner = static_cast<Owner *>(argument);
                // Bits 1 and 2 may arrive in one wait or in two; the loop ends as soon as 2 is
                // among them.
                while (!(owner->event->WaitAny(1 | 2) & 2))
                    ++owner->passes;
                owner->ended->Signal();
                return nullptr;
            }
            ~Owner() {
                // The worker uses the members until it signals its end, so the destructor has to
                // wait for that before they are destroyed.
                event->Set(2);
                ended->Wait();
            }
            std::unique_ptr<Event> event = EventFactory::GetUniqueEvent(true);
            std::unique_ptr<SimpleEvent> ended = EventFactory::GetUniqueSimpleEvent(true);
            std::atomic<int> passes = 0;
            std::unique_ptr<Thread> thread = ThreadFactory::GetNewThread(Work, 5, 0);
        };
        // Many short rounds vary the timing between the worker's last signal and the destruction
        // of the event it signals.
        for (int round = 0; round < 200; ++round) {
            Owner owner;
            owner.thread->Start(&owner, "a name of more than fifteen letters");
            owner.event->Set(1);
        }
    }

    void ThreadMayEndItsOwnObject() {
        struct Worker {
            std::unique_ptr<Thread> thread;
            std::shared_ptr<SimpleEvent> ended = EventFactory::GetSharedSimpleEvent(true);
        };
        auto *worker = new Worker;
        const auto ended = worker->ended;
        worker->thread = ThreadFactory::GetNewThread(
            [](void *argument) -> void * {
                // The thread deletes the object that owns it, so it takes its own share of the
                // event first; the worker must not be used after the delete.
                const auto event = static_cast<Worker *>(argument)->ended;
                delete static_cast<Worker *>(argument);
                event->Signal();
                return nullptr;
            },
            5, 0);
        // Once started, the worker may already be gone, so the test waits on the share of the
        // event it took beforehand.
        worker->thread->Start(worker, "");
        QVERIFY(ended->Wait(5000));
    }

    void SystemEventsAreShared() {
        const auto name = OSEventName::TransferStatusChanged;
        const auto one = EventFactory::GetSharedOSSimpleEvent(name);
        const auto other = EventFactory::GetSharedOSSimpleEvent(name);
        QVERIFY(one && other);
        QVERIFY(!other->Wait(0));
        // Both handles stand for the same event: a signal through one wakes the other, while the
        // event with the other name stays quiet.
        one->Signal();
        QVERIFY(other->Wait(5000));
        QVERIFY(
            !EventFactory::GetSharedOSSimpleEvent(OSEventName::TransferChangeProcessed)->Wait(1));
    }
};

ZEKO_TEST_MAIN(QCoreApplication, EventsTest)
#include "EventsTest.moc"
