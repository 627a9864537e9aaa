namespace Modules.General.Abstraction;

/// Marks what travels through an event aggregator.
public interface IEvent;
