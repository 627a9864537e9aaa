namespace Modules.Gpgs;

public enum AchievementState { Unlocked, Revealed, Hidden }
