using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// The shield of an enemy that only falls when nobody without one is left. It does not shine yet.
public sealed class ShieldedEnemy(Transform effectsRoot, string? vfx) : ICharacterComponent
{
    public Transform EffectsRoot => effectsRoot;
    public string? Vfx => vfx;
    public bool ShieldActive { get; set; }

    public void Enable() { }
}
