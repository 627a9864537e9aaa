namespace Brakkel.Device;

public enum HapticEventType
{
    None,
    CombatDamageTaken,
    EventReward = 3,
    BossAttack,
    BossDeath,
    GuiLightImpact,
    GuiMediumImpact,
    GuiHeavyImpact,
    Earthquake,
    FreezingSpellUsed,
    CurrencyStreamItemFlightFinish,
    BoosterUse,
    LooseScreen,
    WinScreen,
    ResourceGather,
    EnterTheArc,
    StunFinishing,
    HeroSummon,
    HeroDeath,
    ReviveScreen = 21,
}
