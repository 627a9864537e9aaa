using Brakkel.Battle.Combat;
using R3;

namespace Brakkel.Tools.DevMenu;

/// What a battle shows of its inner life.
public interface IUaDebug : IUpdatable<IUaDebug>
{
    /// Whether the squad's places are marked.
    Observable<bool> OnGroupTargetUpdated { get; }
    Observable<bool> OnAoChanged { get; }
    bool AreEffectsEnabled { get; }
    bool AreStatsInfoEnabled { get; }
    /// Of the enemies.
    bool AreHealthBarsEnabled { get; }
    /// How fast the game runs while the menu is closed.
    float TimeScale { get; }
    BulletPierceRotationType PierceRotationType { get; }
}
