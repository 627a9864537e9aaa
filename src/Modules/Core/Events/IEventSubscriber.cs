using Modules.General.Abstraction;

namespace Modules.General.Ioc;

/// Handles events of a class and of those derived from it.
public interface IEventSubscriber<in T> where T : class, IEvent
{
    Task? OnHandleEventAsync(T evt);
}
