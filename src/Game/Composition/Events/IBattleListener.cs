namespace Brakkel.Composition;

/// <summary>A service that must receive the battle's events in a certain order. All of them are listed in <see cref="BattleListeners"/>.</summary>
public interface IBattleListener
{
    /// <summary>Subscribes to the events. Called once, when all services exist.</summary>
    void Listen();
}
