using Modules.General.Abstraction;

namespace Modules.General.Ioc;

/// <summary>Handles events of one class. A subscriber that was added as an `object` also gets events of derived classes.</summary>
public interface IEventSubscriber<in T> where T : class, IEvent
{
    Task? OnHandleEventAsync(T evt);
}
