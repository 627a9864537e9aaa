namespace Brakkel.Meta;

/// <summary>The cooldown of a booster. `ExpiredTime` is the game time in seconds, one second after the end of the cooldown.</summary>
public sealed record BoosterCooldownStartedDto(string BoosterId, float ExpiredTime);
