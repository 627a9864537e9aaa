namespace Modules.Gpgs;

/// Whose scores: only the player's, those around him, or the best.
public enum LeaderboardType { CurrentPlayer, Centered, Top }
