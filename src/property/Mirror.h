#pragma once

#include <QObject>
#include <QString>
#include <QThread>

#include <functional>
#include <memory>
#include <mutex>
#include <string>
#include <type_traits>
#include <vector>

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

template <typename Type, typename Model, typename Owner, typename Member>
[[gnu::cold]] Type Read(const ModelRef<Model> &reference, std::shared_ptr<Member> Owner::*member,
                        Type unbound) {
    const auto model = reference.Get();
    if (!model)
        return unbound;
    const std::shared_ptr<Member> &property = (*model).*member;
    return property ? Convert<Type>(property->GetValue()) : unbound;
}

/// False when there is nothing to write to.
template <typename Type, typename Model, typename Owner, typename Member>
[[gnu::cold]] bool Write(const ModelRef<Model> &reference, std::shared_ptr<Member> Owner::*member,
                         const Type &value) {
    const auto model = reference.Get();
    if (!model)
        return false;
    const std::shared_ptr<Member> &property = (*model).*member;
    if (!property)
        return false;
    property->SetValue(Convert<std::remove_cvref_t<decltype(property->GetValue())>>(value));
    return true;
}

/// What a facade does when it gets a model, in the order of its lines.
template <typename Facade, typename Model> class Lines {
public:
    using Line = std::function<void(const std::shared_ptr<Facade> &, const Model &)>;

    bool Add(Line line) {
        lines.push_back(std::move(line));
        return true;
    }

    /// Runs a function or signal of the facade, which may take the value, at every change of the
    /// member. A member that the model does not hold is skipped.
    template <typename Owner, typename Member, typename... Value>
    [[gnu::cold]] bool Add(std::shared_ptr<Member> Owner::*member,
                           void (Facade::*reaction)(Value...), bool atStart) {
        static_assert(sizeof...(Value) <= 1);
        return Add([=](const std::shared_ptr<Facade> &facade, const Model &model) {
            const std::shared_ptr<Member> property = model.*member;
            if (!property)
                return;
            // The property keeps the callback for ever, so it must not keep the facade alive, which
            // may have got another model since.
            const auto tell = [member, reaction, weakFacade = std::weak_ptr(facade)](const auto &) {
                const auto facade = weakFacade.lock();
                const auto current = facade ? facade->model.Get() : nullptr;
                if (const auto present = current ? (*current).*member : nullptr)
                    std::invoke(reaction, *facade,
                                Convert<std::remove_cvref_t<Value>>(present->GetValue())...);
            };
            property->AddCallback(tell);
            if (atStart)
                tell(nullptr);
        });
    }

    void Run(const std::shared_ptr<Facade> &facade, const Model &model) const {
        for (const Line &line : lines)
            line(facade, model);
    }

private:
    std::vector<Line> lines;
};

} // namespace Mirror

// The lines of a facade. moc expands them too.

/// The first line: the facade's own class and that of its model. Makes ConnectModel.
#define KQ_MODEL(Facade, Model)                                                                    \
public:                                                                                            \
    static void ConnectModel(const std::shared_ptr<Facade> &facade,                                \
                             const std::shared_ptr<Model> &model) {                                \
        if (!facade || !model)                                                                     \
            return;                                                                                \
        facade->model.Set(model);                                                                  \
        facade->lines.Run(facade, *model);                                                         \
    }                                                                                              \
                                                                                                   \
private:                                                                                           \
    using ItsFacade = Facade;                                                                      \
    using ItsModel = Model;                                                                        \
    friend class Mirror::Lines<Facade, Model>;                                                     \
    ModelRef<Model> model;                                                                         \
    Mirror::Lines<Facade, Model> lines;

/// A property for QML that shows a member of the model: type, QML name, member and, where it is not
/// the type's own zero, the value while no model is bound. A write is told also when the model
/// refuses it, so that the page reads the value that holds.
#define KQ_MIRROR(Type, name, member, ...)                                                         \
    KQ_WRITABLE(Type, name, member, __VA_ARGS__)                                                   \
    KQ_FOLLOW(member, name##Changed)

/// KQ_MIRROR for what QML only reads.
#define KQ_MIRROR_READ(Type, name, member, ...)                                                    \
    Q_PROPERTY(Type name READ name NOTIFY name##Changed)                                           \
    KQ_GETTER(Type, name, member, __VA_ARGS__)                                                     \
    KQ_FOLLOW(member, name##Changed)

/// Runs a function or signal of the facade at the start and at every change of the member.
#define KQ_FOLLOW(member, reaction) KQ_LINE(member, reaction, true)

/// The same without the start.
#define KQ_WATCH(member, reaction) KQ_LINE(member, reaction, false)

/// A command for QML that only runs the model's function.
#define KQ_COMMAND(name, Operation)                                                                \
public:                                                                                            \
    Q_INVOKABLE void name() {                                                                      \
        if (const auto itsModel = model.Get())                                                     \
            itsModel->Operation();                                                                 \
    }                                                                                              \
                                                                                                   \
private:

#define KQ_LINE(member, reaction, atStart)                                                         \
    const bool member##_##reaction = lines.Add(&ItsModel::member, &ItsFacade::reaction, atStart);

/// A property that is told only when QML writes it.
#define KQ_WRITABLE(Type, name, member, ...)                                                       \
    Q_PROPERTY(Type name READ name WRITE Write_##name NOTIFY name##Changed)                        \
public:                                                                                            \
    void Write_##name(const Type &value) {                                                         \
        if (Mirror::Write(model, &ItsModel::member, value))                                        \
            Q_EMIT name##Changed(value);                                                           \
    }                                                                                              \
    KQ_GETTER(Type, name, member, __VA_ARGS__)

#define KQ_GETTER(Type, name, member, ...)                                                         \
public:                                                                                            \
    Type name() const { return Mirror::Read(model, &ItsModel::member, Type{__VA_ARGS__}); }        \
    Q_SIGNAL void name##Changed(Type value);                                                       \
                                                                                                   \
private:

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
