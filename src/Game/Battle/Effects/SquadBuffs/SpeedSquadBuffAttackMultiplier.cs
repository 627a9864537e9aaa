using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// Now and then, by a chance in per cent, a hero attacks so many times as fast.
public sealed class SpeedSquadBuffAttackMultiplier(float probability, float multiplierValue, string vfxId)
{
    public float MultiplierValue => multiplierValue;
    /// Played on the hero then.
    public string VFXId => vfxId;

    public bool CanApplyAttackMultiplier() => probability > Luck.Range(0, 100);
}
