/*
 * Defines what SocialPlatform.Active offers to code that doesn't know the network behind it.
 * Loading and reporting return nothing themselves and deliver their result through the callback,
 * which may be null.
 */
namespace Modules.Gpgs.Social;

/// <summary>A network of players with achievements and leaderboards. The callbacks may receive null instead of an empty list.</summary>
public interface ISocialPlatform
{
    ILocalUser? localUser { get; }

    /// <summary>
    /// Don't depend on an answer from these sign-in, friend and user requests: SocialGpgs accepts
    /// them without calling back.
    /// </summary>
    void Authenticate(ILocalUser user, Action<bool>? callback);
    void Authenticate(ILocalUser user, Action<bool, string>? callback);
    void LoadFriends(ILocalUser user, Action<bool>? callback);
    void LoadUsers(string[] userIDs, Action<IUserProfile[]?>? callback);

    /// <summary>
    /// SocialGpgs takes the progress as a percentage and accepts only 100.
    /// </summary>
    void ReportProgress(string achievementID, double progress, Action<bool>? callback);
    void LoadAchievements(Action<IAchievement[]?>? callback);
    void LoadAchievementDescriptions(Action<IAchievementDescription[]?>? callback);
    /// <summary>
    /// May be null, as in SocialGpgsDummy, so check before filling it in.
    /// </summary>
    IAchievement? CreateAchievement();
    void ShowAchievementsUI();

    void ReportScore(long score, string board, Action<bool>? callback);
    void LoadScores(string board, Action<IScore[]?>? callback);
    void LoadScores(ILeaderboard board, Action<bool>? callback);
    bool GetLoading(ILeaderboard board);
    ILeaderboard? CreateLeaderboard();
    void ShowLeaderboardUI();
}
