using Brakkel.Battle.Combat;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// The barrel that calls a meteor, and the box that heals.
public class InteractiveLevelObjectsData : DataAsset
{
    float activationRadius;
    SpellBase? tntMeteorSpell;
    int tntSecondsCountdown;
    SpellBase? medKitSpell;

    public float ActivationRadius => activationRadius;
    public SpellBase? TntMeteorSpell => tntMeteorSpell;
    public int TntSecondsCountdown => tntSecondsCountdown;
    public SpellBase? MedKitSpell => medKitSpell;
}
