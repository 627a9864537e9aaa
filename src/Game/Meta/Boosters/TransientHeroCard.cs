namespace Brakkel.Meta;

/// <summary>The card of heroes that a booster brings into the battle.</summary>
public sealed record TransientHeroCard(CardVo cardVo, bool isPlayerHasCard);
