using Modules.General.Abstraction;

namespace Modules.General.Ioc;

interface IMultiEventsSubscriberDescriptor : ISubscriberDescriptor
{
    Task? PublishEventAsync<T>(T evt) where T : class, IEvent;
}
