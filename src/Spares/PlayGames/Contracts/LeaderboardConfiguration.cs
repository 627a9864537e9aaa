using Modules.Gpgs.Social;

namespace Modules.Gpgs;

/// <summary>The defaults for loading scores when the caller specifies only a leaderboard.</summary>
public struct LeaderboardConfiguration
{
    public LeaderboardType leaderboardType;
    public TimeScope timeScope;
    public int rowCount;
}
