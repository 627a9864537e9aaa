namespace Brakkel.UI;

/// How far a quest is. The last needs the battle pass.
public enum QuestItemState { InProgress, Completed, Claimed, BattlePass }
