using Modules.General.Abstraction;

namespace Modules.General.Ioc;

/// Who subscribes twice in the same way is subscribed once. Null subscribes nobody and removes nothing.
public interface ISubscribersCollection
{
    int SubscribersCount { get; }

    ISubscriptionToken? AddSubscriber<T>(IEventSubscriber<T>? subscriber) where T : class, IEvent;
    ISubscriptionToken? AddSubscriber<T>(Func<T, Task?>? subscriber) where T : class, IEvent;

    /// Hears every event that it has a handler for.
    ISubscriptionToken? AddSubscriber(object? subscriber);

    bool RemoveSubscriber(ISubscriptionToken? token);
    bool RemoveSubscriber<T>(IEventSubscriber<T>? subscriber) where T : class, IEvent;
    bool RemoveSubscriber<T>(Func<T, Task?>? subscriber) where T : class, IEvent;
    bool RemoveSubscriber(object? subscriber);
}
