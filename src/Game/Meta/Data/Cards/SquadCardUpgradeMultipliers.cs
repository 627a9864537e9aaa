namespace Brakkel.Meta;

public class SquadCardUpgradeMultipliers
{
    public float Money, Shards, Power, Health, Damage;
}
