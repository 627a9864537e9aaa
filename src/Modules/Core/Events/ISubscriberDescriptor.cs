using Modules.General.Abstraction;

namespace Modules.General.Ioc;

/// A subscription, equal to another of the same subscriber made the same way.
interface ISubscriberDescriptor : ISubscriptionToken
{
    bool HandlesEvent<T>() where T : class, IEvent;
}
