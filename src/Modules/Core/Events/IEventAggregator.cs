using Modules.General.Abstraction;

namespace Modules.General.Ioc;

public interface IEventAggregator : ISubscribersCollection
{
    /// Ends when all handlers have ended. Those of T are called, whatever class the event itself has.
    Task PublishEventAsync<T>(T? evt) where T : class, IEvent;

    IEventAggregatorScope CreateScope();
}
