#include "engine/Events.h"

#include <chrono>

void Event::Set(unsigned bits) {
    // Told under the lock, since the waiter may end this object as soon as it knows.
    const std::lock_guard lock(mutex);
    signalled |= bits;
    changed.notify_all();
}

void Event::Clear(unsigned bits) {
    const std::lock_guard lock(mutex);
    signalled &= ~bits;
}

bool Event::IsSignalled(unsigned bits) const {
    const std::lock_guard lock(mutex);
    return (signalled & bits) == bits;
}

/// Under the lock.
unsigned Event::Take(unsigned mask) {
    const unsigned reported = signalled & mask;
    if (automatic)
        signalled &= ~reported;
    return reported;
}

unsigned Event::WaitAny(unsigned mask) {
    std::unique_lock lock(mutex);
    changed.wait(lock, [&] { return signalled & mask; });
    return Take(mask);
}

unsigned Event::WaitAny(unsigned mask, unsigned milliseconds) {
    std::unique_lock lock(mutex);
    changed.wait_for(lock, std::chrono::milliseconds(milliseconds),
                     [&] { return signalled & mask; });
    return Take(mask);
}

std::unique_ptr<Event> EventFactory::GetUniqueEvent(bool automatic) {
    return std::make_unique<Event>(automatic);
}

std::shared_ptr<Event> EventFactory::GetSharedEvent(bool automatic) {
    return std::make_shared<Event>(automatic);
}

std::unique_ptr<SimpleEvent> EventFactory::GetUniqueSimpleEvent(bool automatic) {
    return std::make_unique<SimpleEvent>(automatic);
}

std::shared_ptr<SimpleEvent> EventFactory::GetSharedSimpleEvent(bool automatic) {
    return std::make_shared<SimpleEvent>(automatic);
}

std::unique_ptr<Event> EventFactory::GetUniqueEvent(Reset reset) {
    return GetUniqueEvent(reset == Reset::Automatic);
}

std::shared_ptr<Event> EventFactory::GetSharedEvent(Reset reset) {
    return GetSharedEvent(reset == Reset::Automatic);
}

std::unique_ptr<SimpleEvent> EventFactory::GetUniqueSimpleEvent(Reset reset) {
    return GetUniqueSimpleEvent(reset == Reset::Automatic);
}

std::shared_ptr<SimpleEvent> EventFactory::GetSharedSimpleEvent(Reset reset) {
    return GetSharedSimpleEvent(reset == Reset::Automatic);
}
