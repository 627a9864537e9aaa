using Modules.General.Abstraction;

namespace Modules.General.Ioc;

sealed record DelegateSubscriberDescriptor<TEvent>(Func<TEvent, Task?> Subscriber) : ISingleEventSubscriberDescriptor<TEvent> where TEvent : class, IEvent
{
    public Task? PublishEventAsync(TEvent evt) => Subscriber(evt);
    public bool HandlesEvent<T>() where T : class, IEvent => typeof(T) == typeof(TEvent);
}
