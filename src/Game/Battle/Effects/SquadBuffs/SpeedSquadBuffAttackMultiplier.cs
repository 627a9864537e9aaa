using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>The chance, in per cent, that a hero attacks faster, and the factor by which it does.</summary>
public sealed class SpeedSquadBuffAttackMultiplier(float probability, float multiplierValue, string vfxId)
{
    public float MultiplierValue => multiplierValue;
    /// <summary>The effect shown on the hero when it attacks faster.</summary>
    public string VFXId => vfxId;

    public bool CanApplyAttackMultiplier() => probability > Luck.Range(0, 100);
}
