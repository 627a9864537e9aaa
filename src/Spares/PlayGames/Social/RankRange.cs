namespace Modules.Gpgs.Social;

/// <summary>A range of ranks on a leaderboard. The best rank is 1.</summary>
public readonly record struct RankRange(int From, int Count);
