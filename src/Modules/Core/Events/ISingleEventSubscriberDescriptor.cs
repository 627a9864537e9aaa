using Modules.General.Abstraction;

namespace Modules.General.Ioc;

interface ISingleEventSubscriberDescriptor<in T> : ISubscriberDescriptor where T : class, IEvent
{
    Task? PublishEventAsync(T evt);
}
