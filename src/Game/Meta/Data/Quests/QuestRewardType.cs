namespace Brakkel.Meta;

public enum QuestRewardType { Squad, Spell, Currency, Chest }
