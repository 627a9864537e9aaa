namespace Brakkel.UI;

/// <summary>The state of a quest. `BattlePass` means that the quest requires the premium battle pass, which the player doesn't have.</summary>
public enum QuestItemState { InProgress, Completed, Claimed, BattlePass }
