namespace Brakkel.Composition;

/// A service for which it matters who hears the battle's events first. It has its line in <see cref="BattleListeners"/>.
public interface IBattleListener
{
    /// Once, when all services stand: here it subscribes.
    void Listen();
}
