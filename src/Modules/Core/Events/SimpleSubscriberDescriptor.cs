using Modules.General.Abstraction;

namespace Modules.General.Ioc;

sealed record SimpleSubscriberDescriptor<TEvent>(IEventSubscriber<TEvent> Subscriber) : ISingleEventSubscriberDescriptor<TEvent> where TEvent : class, IEvent
{
    public Task? PublishEventAsync(TEvent evt) => Subscriber.OnHandleEventAsync(evt);
    public bool HandlesEvent<T>() where T : class, IEvent => typeof(T) == typeof(TEvent);
}
