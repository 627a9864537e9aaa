using Modules.General.Abstraction;

namespace Modules.General.Ioc;

/// <summary>A subscription. Two are equal when they were made in the same way for the same subscriber.</summary>
interface ISubscriberDescriptor : ISubscriptionToken
{
    bool HandlesEvent<T>() where T : class, IEvent;
}
