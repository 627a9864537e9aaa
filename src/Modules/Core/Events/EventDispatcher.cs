using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.General.Ioc;

/// <summary>The global event aggregator, through which the modules notify each other.</summary>
public static class EventDispatcher
{
    static EventAggregator eventAggregator = null!;

    static EventDispatcher() => Begin();

    static void Begin()
    {
        eventAggregator = new();
        StaticState.Register(Begin);
    }

    public static ISubscriptionToken? Subscribe<T>(Func<T, Task?>? handler) where T : class, IEvent => eventAggregator.AddSubscriber(handler);

    /// <summary>Every call creates a new subscription, which can be removed only by its token.</summary>
    public static ISubscriptionToken? Subscribe<T>(Action<T> handler) where T : class, IEvent => eventAggregator.AddSubscriber<T>(evt =>
    {
        handler(evt);
        return Task.CompletedTask;
    });

    /// <summary>Publishes the event without waiting for the handlers' tasks.</summary>
    public static void Dispatch<T>(T? evt) where T : class, IEvent => _ = eventAggregator.PublishEventAsync(evt);

    public static void Unsubscribe(ISubscriptionToken? token) => eventAggregator.RemoveSubscriber(token);
}
