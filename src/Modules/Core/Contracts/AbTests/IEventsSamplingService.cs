namespace Modules.General.Abstraction;

/// <summary>Knows which frequent events are not sent for this player. A module name is the full name of an analytics service's class.</summary>
public interface IEventsSamplingService
{
    bool IsBlockingEventsEnabledForModule(string moduleName);
    List<string> FindBlockedEventsListForModule(string moduleName);
}
