using Brakkel.Battle.Combat;
using R3;

namespace Brakkel.Tools.DevMenu;

/// <summary>Options for showing the inner workings of a battle.</summary>
public interface IUaDebug : IUpdatable<IUaDebug>
{
    /// <summary>Raised with whether the positions of the squad's heroes are marked.</summary>
    Observable<bool> OnGroupTargetUpdated { get; }
    Observable<bool> OnAoChanged { get; }
    bool AreEffectsEnabled { get; }
    bool AreStatsInfoEnabled { get; }
    /// <summary>Whether enemies show health bars. A change applies to the enemies that are alive at that moment, not to later ones.</summary>
    bool AreHealthBarsEnabled { get; }
    /// <summary>The speed of the game while the menu is closed.</summary>
    float TimeScale { get; }
    BulletPierceRotationType PierceRotationType { get; }
}
