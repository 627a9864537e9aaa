using Modules.General.Abstraction;

namespace Modules.General.Ioc;

/// <summary>A subscriber that is added twice in the same way is subscribed only once. Null is ignored.</summary>
public interface ISubscribersCollection
{
    int SubscribersCount { get; }

    ISubscriptionToken? AddSubscriber<T>(IEventSubscriber<T>? subscriber) where T : class, IEvent;
    ISubscriptionToken? AddSubscriber<T>(Func<T, Task?>? subscriber) where T : class, IEvent;

    /// <summary>Subscribes the object to all events for which it implements <see cref="IEventSubscriber{T}"/>.</summary>
    ISubscriptionToken? AddSubscriber(object? subscriber);

    bool RemoveSubscriber(ISubscriptionToken? token);
    bool RemoveSubscriber<T>(IEventSubscriber<T>? subscriber) where T : class, IEvent;
    bool RemoveSubscriber<T>(Func<T, Task?>? subscriber) where T : class, IEvent;
    bool RemoveSubscriber(object? subscriber);
}
