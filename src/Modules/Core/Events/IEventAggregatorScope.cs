namespace Modules.General.Ioc;

/// <summary>Subscriptions that are removed together, when the scope is disposed.</summary>
public interface IEventAggregatorScope : ISubscribersCollection, IDisposable;
