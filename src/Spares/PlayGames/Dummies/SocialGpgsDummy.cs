/*
 * Answers each request at once, before the call returns, with false or null in the callback. No
 * request leaves the game, and the single thing kept is LeaderboardConfiguration, which nothing
 * here reads. Objects that a caller might ask for, such as a leaderboard or an achievement, come
 * back as null.
 */
using Modules.Gpgs.Social;

namespace Modules.Gpgs;

sealed class SocialGpgsDummy : ISocialGpgs
{
    /// <summary>
    /// Null even though GpgsManager creates a LocalUserGpgsDummy beside this object, so take the
    /// player from the manager or check for null.
    /// </summary>
    public ILocalUser? localUser => null;
    public bool IsRequestedAuthCode => false;
    public LeaderboardConfiguration LeaderboardConfiguration { get; set; }
    /// <summary>
    /// Leaves SocialPlatform.Active as it is, so it stays null unless other code sets it.
    /// </summary>
    public void Activate() { }
    public void SignOut() { }
    public string GetServerAuthCode() => "";
    public bool HasPermission(GooglePermission permission) => false;
    public void RequestPermission(GooglePermission permission, Action<bool>? callback) => callback?.Invoke(false);
    /// <summary>
    /// Differs from SocialGpgs, whose version takes the same arguments but never calls back.
    /// </summary>
    public void Authenticate(ILocalUser user, Action<bool>? callback) => callback?.Invoke(false);
    public void Authenticate(ILocalUser user, Action<bool, string>? callback) => callback?.Invoke(false, "");
    public void LoadFriends(ILocalUser user, Action<bool>? callback) => callback?.Invoke(false);
    public void LoadUsers(string[] userIDs, Action<IUserProfile[]?>? callback) => callback?.Invoke(null);
    public void ReportProgress(string achievementID, double progress, Action<bool>? callback) => callback?.Invoke(false);
    public void LoadAchievements(Action<IAchievement[]?>? callback) => callback?.Invoke(null);
    public void LoadAchievementDescriptions(Action<IAchievementDescription[]?>? callback) => callback?.Invoke(null);
    public IAchievement? CreateAchievement() => null;
    public void ShowAchievementsUI() { }
    public void ReportScore(long score, string board, Action<bool>? callback) => callback?.Invoke(false);
    public void LoadScores(string board, Action<IScore[]?>? callback) => callback?.Invoke(null);
    public void LoadScores(string leaderboardId, LeaderboardType leaderboardType, TimeScope timeScope, int rowCount, Action<IScore[]?>? callback) => callback?.Invoke(null);
    public void LoadScores(ILeaderboard board, Action<bool>? callback) => callback?.Invoke(false);
    public bool GetLoading(ILeaderboard board) => false;
    public ILeaderboard? CreateLeaderboard() => null;
    public void ShowLeaderboardUI() { }
}
