namespace Brakkel.Analytics;

public enum CommonEventType { None, LevelStart, LevelFinish, SubLevelStart, SubLevelFinish }
