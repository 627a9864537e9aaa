/*
 * Passes achievements, scores, permissions and sign-out on to static methods of the device's
 * library. Requests go out through Call, and answers come back through a proxy, either as a flag
 * or as JSON that NativeJson reads. The records become AchievementGpgs and ScoreGpgs objects,
 * which receive this instance along with their data. Activate makes this the active platform and
 * starts the library. LeaderboardConfiguration must be set before the short LoadScores or
 * CreateLeaderboard, since both read it when called.
 */
using Modules.Gpgs.Social;
using Modules.Platform;

namespace Modules.Gpgs;

/// <summary>The social features of Google Play Games. Callbacks run on the thread on which the device answers.</summary>
public sealed class SocialGpgs(ILocalUserGpgs user, IGpgsSettings? settings) : ISocialGpgs
{
    /// <summary>
    /// Missing settings and an empty id both become null, so one null check decides whether an auth
    /// code is wanted. The value is read once, at construction, and later changes to the settings
    /// have no effect.
    /// </summary>
    readonly string? webClientId = settings is { WebClientId.Length: > 0 } ? settings.WebClientId : null;

    public ILocalUser localUser => user;
    public bool IsRequestedAuthCode => webClientId is not null;
    public LeaderboardConfiguration LeaderboardConfiguration { get; set; }

    public void Activate()
    {
        CustomDebug.Log("Activate social for Android");
        SocialPlatform.Active = this;
        Call("ZqSocialGPGSInit", webClientId);
    }

    public void SignOut() => Call("ZqSocialGPGSSignOut");
    /// <summary>
    /// Without a client id the device isn't asked, and the caller gets an empty text.
    /// </summary>
    public string GetServerAuthCode() => IsRequestedAuthCode ? ZqAndroidJavaSingletone<ZqSocialGPGS>.CallStatic<string>("ZqSocialGPGSGetServerAuthCode") : "";
    /// <summary>
    /// The permission travels as its number, so renumbering GooglePermission would ask for a
    /// different one.
    /// </summary>
    public bool HasPermission(GooglePermission permission) => ZqAndroidJavaSingletone<ZqSocialGPGS>.CallStatic<bool>("ZqSocialGPGSHasPermission", (int)permission);
    public void RequestPermission(GooglePermission permission, Action<bool>? callback) => Call("ZqSocialGPGSRequestPermission", (int)permission, Proxy(callback));

    /// <summary>Unlocks an achievement if the progress is 100. Partial progress can't be reported, so any other value fails.</summary>
    public void ReportProgress(string achievementID, double progress, Action<bool>? callback)
    {
        // The comparison is exact: 99.9 and 100.1 both fail at once, without a request to the
        // device.
        if (progress == 100)
            Call("ZqSocialGPGSUnlockAchievement", achievementID, Proxy(callback));
        else
            callback?.Invoke(false);
    }

    /// <summary>
    /// This and the next method send the same request, because AchievementGpgs serves both
    /// interfaces. The callback can be passed on unchanged, since an array of AchievementGpgs is
    /// accepted wherever an array of either interface is.
    /// </summary>
    public void LoadAchievements(Action<IAchievement[]?>? callback) => LoadAll(callback);
    public void LoadAchievementDescriptions(Action<IAchievementDescription[]?>? callback) => LoadAll(callback);

    void LoadAll(Action<AchievementGpgs[]?>? callback)
    {
        // Without a callback nobody would receive the result, so no request is sent. An empty list
        // is reported as null, just like an unreadable one.
        if (callback is not null)
            Call("ZqSocialGPGSLoadAchievements", ZqAndroidJavaCallback.ProxyCallback((string json) =>
                callback(NativeJson.Read<NativeAchievement[]>(json) is { Length: > 0 } all ? Array.ConvertAll(all, a => new AchievementGpgs(this, a)) : null)));
    }

    public IAchievement CreateAchievement() => new AchievementGpgs(this);
    public void ShowAchievementsUI() => Call("ZqSocialGPGSShowAchievementsUI");

    public void ReportScore(long score, string board, Action<bool>? callback) => Call("ZqSocialGPGSSubmitScore", score, board, Proxy(callback));

    public void LoadScores(string board, Action<IScore[]?>? callback) =>
        LoadScores(board, LeaderboardConfiguration.leaderboardType, LeaderboardConfiguration.timeScope, LeaderboardConfiguration.rowCount, callback);

    public void LoadScores(string leaderboardId, LeaderboardType leaderboardType, TimeScope timeScope, int rowCount, Action<IScore[]?>? callback)
    {
        if (callback is null)
            return;
        // The cast relies on equal numbers in both enums: Week is 1 and becomes Weekly, also 1.
        // Any value other than Today or Week, even an undefined one, becomes AllTime.
        var span = timeScope is TimeScope.Today or TimeScope.Week ? (LeaderboardTimeSpan)timeScope : LeaderboardTimeSpan.AllTime;
        Call("ZqSocialGPGSLoadScores", leaderboardId, (int)leaderboardType, (int)span, rowCount, ZqAndroidJavaCallback.ProxyCallback((string json) =>
        {
            // For CurrentPlayer the JSON is a single object, which is wrapped in an array of one;
            // for the other types it is an array. Null means that nothing could be read, while an
            // empty JSON array reaches the callback as an empty array, so callers must handle
            // both.
            var scores = leaderboardType != LeaderboardType.CurrentPlayer ? NativeJson.Read<NativeScore[]>(json)
                : NativeJson.Read<NativeScore>(json) is { } own ? [own] : null;
            callback(scores is null ? null : Array.ConvertAll(scores, s => (IScore)new ScoreGpgs(this, leaderboardId, s)));
        }));
    }

    /// <summary>
    /// The board loads itself. One made by CreateLeaderboard comes back to this class through the
    /// longer LoadScores.
    /// </summary>
    public void LoadScores(ILeaderboard board, Action<bool>? callback) => board.LoadScores(callback);
    public bool GetLoading(ILeaderboard board) => board.loading;
    /// <summary>
    /// Copies the configuration as it is now, so later changes don't reach the board. Its id is
    /// still empty and must be set before loading.
    /// </summary>
    public ILeaderboard CreateLeaderboard() => new LeaderboardGpgs(this) { LeaderboardType = LeaderboardConfiguration.leaderboardType, timeScope = LeaderboardConfiguration.timeScope };
    public void ShowLeaderboardUI() => Call("ZqSocialGPGSShowLeaderboardUI");

    // The following functions do nothing here and never call back. The player signs in through `localUser`.
    public void Authenticate(ILocalUser user, Action<bool>? callback) { }
    public void Authenticate(ILocalUser user, Action<bool, string>? callback) { }
    public void LoadFriends(ILocalUser user, Action<bool>? callback) { }
    public void LoadUsers(string[] userIDs, Action<IUserProfile[]?>? callback) { }

    static ZqAndroidJavaCallback.AndroidJavaProxyCallback Proxy(Action<bool>? callback) => ZqAndroidJavaCallback.ProxyCallback(callback);
    static void Call(string method, params object?[] arguments) => ZqAndroidJavaSingletone<ZqSocialGPGS>.CallStatic(method, arguments);
}
