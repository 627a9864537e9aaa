namespace Modules.General.Ioc;

/// Subscriptions that end together, when it is disposed of.
public interface IEventAggregatorScope : ISubscribersCollection, IDisposable;
