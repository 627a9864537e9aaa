using Modules.Gpgs.Social;

namespace Modules.Gpgs;

public interface ISocialGpgs : ISocialPlatform
{
    /// <summary>Whether signing in also provides an authorisation code for a server.</summary>
    bool IsRequestedAuthCode { get; }
    LeaderboardConfiguration LeaderboardConfiguration { get; set; }

    void Activate();
    void SignOut();
    string GetServerAuthCode();
    bool HasPermission(GooglePermission permission);
    void RequestPermission(GooglePermission permission, Action<bool>? callback);
    void LoadScores(string leaderboardId, LeaderboardType leaderboardType, TimeScope timeScope, int rowCount, Action<IScore[]?>? callback);
}
