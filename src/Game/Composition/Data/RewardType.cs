namespace Brakkel.Composition;

public enum RewardType
{
    None,
    Currency,
    Hero,
    Spell,
    Chest,
    CardPackRarity,
    Booster,
    BattlePass,
    NoAds,
}
