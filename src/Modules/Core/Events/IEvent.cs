namespace Modules.General.Abstraction;

/// <summary>Marks a class as an event that an event aggregator can deliver.</summary>
public interface IEvent;
