namespace Modules.Gpgs;

public enum AchievementType { Standart, Incremental }
