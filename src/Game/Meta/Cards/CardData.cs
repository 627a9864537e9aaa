namespace Brakkel.Meta;

/// <summary>The player's cards after a change.</summary>
public sealed record CardData(List<CardVo> Cards);
