namespace Modules.Gpgs;

/// <summary>Which scores to load: only the player's own, those around the player's rank, or the best ones.</summary>
public enum LeaderboardType { CurrentPlayer, Centered, Top }
