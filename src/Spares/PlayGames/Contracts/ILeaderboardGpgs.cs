using Modules.Gpgs.Social;

namespace Modules.Gpgs;

public interface ILeaderboardGpgs : ILeaderboard
{
    LeaderboardType LeaderboardType { get; set; }
    void LoadLocalUserScore(Action<bool>? callback);
}
