namespace Brakkel.Meta;

public enum ChestsRewardType { Card, Currency, Spell, RandomHeroCardByRarity, CardPackRarity }
