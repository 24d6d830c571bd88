#pragma once

#include "property/Watch.h"

#include <QObject>
#include <QString>
#include <QThread>

#include <memory>
#include <mutex>
#include <string>
#include <type_traits>

/// The model behind a facade. QML reads it on the GUI thread while the connection thread sets it.
template <typename Model> class ModelRef {
public:
    void Set(std::shared_ptr<Model> newModel) {
        {
            const std::lock_guard lock(mutex);
            model.swap(newModel);
        }
        // The former model ends here, outside the lock.
    }

    std::shared_ptr<Model> Get() const {
        const std::lock_guard lock(mutex);
        return model;
    }

private:
    mutable std::mutex mutex;
    std::shared_ptr<Model> model;
};

namespace Mirror {

template <typename To, typename From> To Convert(const From &value) {
    if constexpr (std::is_same_v<To, From>)
        return value;
    else if constexpr (std::is_same_v<From, std::string>)
        return QString::fromUtf8(value.data(), static_cast<qsizetype>(value.size()));
    else if constexpr (std::is_same_v<From, QString>)
        return value.toStdString();
    else if constexpr (std::is_floating_point_v<From> && std::is_unsigned_v<To>)
        return value > 0 ? static_cast<To>(value) : To(0);
    else
        return static_cast<To>(value);
}

/// The member is a pointer to it or a function that finds it in the model.
template <typename Type, typename Model, typename Member>
Type Read(const ModelRef<Model> &reference, Member member, std::type_identity_t<Type> unbound) {
    const auto model = reference.Get();
    if (!model)
        return unbound;
    const auto &property = std::invoke(member, *model);
    return property ? Convert<Type>(property->GetValue()) : unbound;
}

/// False when there is nothing to write to.
template <typename Type, typename Model, typename Member>
bool Write(const ModelRef<Model> &reference, Member member, const Type &value) {
    const auto model = reference.Get();
    if (!model)
        return false;
    const auto &property = std::invoke(member, *model);
    if (!property)
        return false;
    property->SetValue(Convert<std::remove_cvref_t<decltype(property->GetValue())>>(value));
    return true;
}

} // namespace Mirror

/// A property for QML that shows a member of the model: type, QML name, member, value while no
/// model is bound. The class has a ModelRef named "model". A write is told also when the model
/// refuses it, so that the page reads the value that holds.
#define KQ_MIRROR(Type, name, member, unbound)                                                     \
    Q_PROPERTY(Type name READ name WRITE Write_##name NOTIFY name##Changed)                        \
public:                                                                                            \
    Type name() const {                                                                            \
        return Mirror::Read<Type>(                                                                 \
            model, [](const auto &m) -> const auto & { return m.member; }, unbound);               \
    }                                                                                              \
    void Write_##name(const Type &value) {                                                         \
        if (Mirror::Write<Type>(                                                                   \
                model, [](const auto &m) -> const auto & { return m.member; }, value))             \
            Q_EMIT name##Changed(value);                                                           \
    }                                                                                              \
    Q_SIGNAL void name##Changed(Type value);                                                       \
                                                                                                   \
private:

/// The same for what QML only reads.
#define KQ_MIRROR_READ(Type, name, member, unbound)                                                \
    Q_PROPERTY(Type name READ name NOTIFY name##Changed)                                           \
public:                                                                                            \
    Type name() const {                                                                            \
        return Mirror::Read<Type>(                                                                 \
            model, [](const auto &m) -> const auto & { return m.member; }, unbound);               \
    }                                                                                              \
    Q_SIGNAL void name##Changed(Type value);                                                       \
                                                                                                   \
private:

/// Emits the signal at every change of the model's member, and once now. A member that the model
/// does not hold is skipped. Watch does the same without the first signal.
template <typename Facade, typename Member, typename... Value>
void Follow(const std::shared_ptr<Facade> &facade, const std::shared_ptr<Member> &member,
            void (Facade::*changed)(Value...)) {
    static_assert(sizeof...(Value) <= 1);
    if (!member)
        return;
    // The member keeps the callback for ever, so it must not keep facade or member alive.
    const auto tell = [weakFacade = std::weak_ptr(facade), weakMember = std::weak_ptr(member),
                       changed](const auto &) {
        const auto facade = weakFacade.lock();
        const auto member = weakMember.lock();
        if (facade && member)
            std::invoke(changed, *facade,
                        Mirror::Convert<std::remove_cvref_t<Value>>(member->GetValue())...);
    };
    member->AddCallback(tell);
    tell(nullptr);
}

/// A facade whose last reference may go on any thread: a QObject dies on its own.
template <typename Facade, typename... Arguments>
std::shared_ptr<Facade> MakeFacade(Arguments &&...arguments) {
    return std::shared_ptr<Facade>(new Facade(std::forward<Arguments>(arguments)...),
                                   [](Facade *facade) {
                                       if (facade->thread() == QThread::currentThread())
                                           delete facade;
                                       else
                                           facade->deleteLater();
                                   });
}
