namespace Brakkel.Services.Analytics;

public enum CommonEventType { None, LevelStart, LevelFinish, SubLevelStart, SubLevelFinish }
