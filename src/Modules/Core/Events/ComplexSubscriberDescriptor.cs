using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.General.Ioc;

sealed record ComplexSubscriberDescriptor(object Subscriber) : IMultiEventsSubscriberDescriptor
{
    public Task? PublishEventAsync<T>(T evt) where T : class, IEvent
    {
        if (Subscriber is IEventSubscriber<T> handler)
            return handler.OnHandleEventAsync(evt);
        Log.Warning($"Failed to pass an event of type '{typeof(T).FullName}' to subscriber of type '{Subscriber.GetType().FullName}' because the subscriber doesn't inherit interface IEventSubscriber");
        return null;
    }

    public bool HandlesEvent<T>() where T : class, IEvent => Subscriber is IEventSubscriber<T>;
}
