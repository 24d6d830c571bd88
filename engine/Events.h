#pragma once

#include <condition_variable>
#include <memory>
#include <mutex>

/// 32 bits that threads set and wait for. Bits set while nobody waits stay.
class Event {
public:
    explicit Event(bool automatic) : automatic(automatic) {}

    void Set(unsigned bits);
    void Clear(unsigned bits);
    /// Whether all of the bits are set; consumes nothing.
    bool IsSignalled(unsigned bits) const;
    /// The bits of the mask that were set. An automatic event clears them.
    unsigned WaitAny(unsigned mask);
    /// 0 after the time.
    unsigned WaitAny(unsigned mask, unsigned milliseconds);

private:
    unsigned Take(unsigned mask);

    const bool automatic;
    mutable std::mutex mutex;
    std::condition_variable changed;
    unsigned signalled = 0;
};

class SimpleEvent {
public:
    explicit SimpleEvent(bool automatic) : event(automatic) {}

    void Signal() { event.Set(1); }
    void Reset() { event.Clear(1); }
    void Wait() { event.WaitAny(1); }
    /// Whether the signal came in time.
    bool Wait(unsigned milliseconds) { return event.WaitAny(1, milliseconds) != 0; }

private:
    Event event;
};

/// An event shared with another process.
class OSSimpleEvent {
public:
    virtual ~OSSimpleEvent() = default;
    virtual bool Wait() = 0;
    virtual bool Wait(unsigned milliseconds) = 0;
    virtual void Signal() = 0;
};

enum class OSEventName { TransferStatusChanged = 3, TransferChangeProcessed = 4 };

class EventFactory {
public:
    /// What a successful wait does: consume what it reports, or leave it set.
    enum class Reset { Automatic = 0, Manual = 1 };

    static std::unique_ptr<Event> GetUniqueEvent(bool automatic);
    static std::shared_ptr<Event> GetSharedEvent(bool automatic);
    static std::unique_ptr<SimpleEvent> GetUniqueSimpleEvent(bool automatic);
    static std::shared_ptr<SimpleEvent> GetSharedSimpleEvent(bool automatic);

    static std::unique_ptr<Event> GetUniqueEvent(Reset reset);
    static std::shared_ptr<Event> GetSharedEvent(Reset reset);
    static std::unique_ptr<SimpleEvent> GetUniqueSimpleEvent(Reset reset);
    static std::shared_ptr<SimpleEvent> GetSharedSimpleEvent(Reset reset);

    /// Empty when the system refuses it.
    static std::shared_ptr<OSSimpleEvent> GetSharedOSSimpleEvent(OSEventName name);
};
