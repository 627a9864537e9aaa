namespace Modules.Tarnlet.ContentDatabase;

public enum RewardType { Currency, Content }
