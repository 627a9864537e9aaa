namespace Brakkel.Meta;

/// The owned cards, after a change.
public sealed record CardData(List<CardVo> Cards);
