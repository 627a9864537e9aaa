using Brakkel.Battle.Combat;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>The settings of the barrel that calls down a meteor, and of the box that heals the squad.</summary>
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
