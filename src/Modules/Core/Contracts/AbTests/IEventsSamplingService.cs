namespace Modules.General.Abstraction;

/// Which events this player does not send. A back-end is named by the full name of its class.
public interface IEventsSamplingService
{
    bool IsBlockingEventsEnabledForModule(string moduleName);
    List<string> FindBlockedEventsListForModule(string moduleName);
}
