using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.General.Ioc;

/// The one aggregator through which the modules tell each other what happens.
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

    /// Each call makes a subscription of its own, which only its token removes.
    public static ISubscriptionToken? Subscribe<T>(Action<T> handler) where T : class, IEvent => eventAggregator.AddSubscriber<T>(evt =>
    {
        handler(evt);
        return Task.CompletedTask;
    });

    /// Nobody waits for the handlers' tasks.
    public static void Dispatch<T>(T? evt) where T : class, IEvent => _ = eventAggregator.PublishEventAsync(evt);

    public static void Unsubscribe(ISubscriptionToken? token) => eventAggregator.RemoveSubscriber(token);
}
