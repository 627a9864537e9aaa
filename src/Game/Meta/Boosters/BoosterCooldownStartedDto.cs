namespace Brakkel.Meta;

/// Until when a booster rests, by the game's clock.
public sealed record BoosterCooldownStartedDto(string BoosterId, float ExpiredTime);
