using Modules.Gpgs.Social;

namespace Modules.Gpgs;

/// What is loaded for whoever names only a board.
public struct LeaderboardConfiguration
{
    public LeaderboardType leaderboardType;
    public TimeScope timeScope;
    public int rowCount;
}
