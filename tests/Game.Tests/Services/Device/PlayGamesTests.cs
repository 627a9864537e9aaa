using Modules.Gpgs;
using Modules.Gpgs.Social;
using Modules.Platform;
using AndroidJavaProxyCallback = Modules.Platform.ZqAndroidJavaCallback.AndroidJavaProxyCallback;

namespace Brakkel.Tests;

public class PlayGamesTests : GameTest
{
    readonly List<string> outbox = [];

    public PlayGamesTests() => Outbox.Written += outbox.Add;

    /// <summary>Lets a method of the device give this answer to its last argument, which is the callback.</summary>
    static void Answer(string method, params object?[] answer) => DeviceClass.Pretend("com.pandrel.ZqSocialGPGS." + method, arguments =>
    {
        Outbox.Put("Device", method, arguments);
        ((AndroidJavaProxyCallback)arguments[^1]!).OnCallback(answer);
        return null;
    });

    [Fact]
    public void Achievements_tell_how_far_the_player_is()
    {
        ExpectErrors("Gpgs: Unexpected character");
        Answer("ZqSocialGPGS.ZqSocialGPGSLoadAchievements", """
            [{"id":"a","state":0,"type":0,"lastUpdatedTimestamp":86400000},{"id":"b","state":1,"type":0},{"id":"c","state":2,"type":1,"currentSteps":3,"totalSteps":10},{"id":"d","type":1}]
            """);
        IAchievement[] all = [];
        GpgsManager.SocialGpgs.LoadAchievements(loaded => all = loaded!);
        Assert.Equal([("a", 100, true, false), ("b", 0, false, false), ("c", 30, false, true), ("d", 0, true, false)], all.Select(a => (a.id, a.percentCompleted, a.completed, a.hidden)));
        Assert.Equal(new DateTime(1970, 1, 2), all[0].lastReportedDate);
        Answer("ZqSocialGPGS.ZqSocialGPGSLoadAchievements", "<html>");
        GpgsManager.SocialGpgs.LoadAchievements(loaded => all = loaded!);
        Assert.Null(all);
        bool? isReported = null;
        GpgsManager.SocialGpgs.ReportProgress("b", 50, done => isReported = done);
        GpgsManager.SocialGpgs.ReportProgress("b", 100, null);
        Assert.False(isReported);
        Assert.Equal("Play Games: ZqSocialGPGSUnlockAchievement b", outbox[^1]);
    }

    [Fact]
    public void A_board_has_its_scores_and_the_player_s_own()
    {
        Answer("ZqSocialGPGS.ZqSocialGPGSLoadScores", """{"score":70,"rank":3,"displayScore":"70 steps"}""");
        var board = (LeaderboardGpgs)GpgsManager.SocialGpgs.CreateLeaderboard()!;
        (board.id, board.timeScope, board.LeaderboardType) = ("steps", (TimeScope)5, LeaderboardType.Top);
        bool isLoaded = false;
        board.LoadScores(done => isLoaded = done);
        Assert.Equal((true, false, 70, "70 steps"), (isLoaded, board.loading, board.scores![0].value, board.localUserScore!.formattedValue));
        Assert.Equal(Enumerable.Repeat("Device: ZqSocialGPGS.ZqSocialGPGSLoadScores steps 0 2 -1", 2), outbox);
    }

    [Fact]
    public void Saved_progress_follows_the_player_and_the_cloud_has_the_last_word()
    {
        ExpectErrors("Gpgs: Cannot deserialize the current JSON array");
        var games = GpgsManager.SavedGamesGpgs;
        var told = new List<string>();
        games.OnProgressLoad += done => told.Add($"load {done}");
        games.OnProgressSaved += done => told.Add($"save {done}");
        bool isSignedIn = false;
        AndroidJavaProxyCallback saved = null!, loaded = null!;
        DeviceClass.Pretend("com.pandrel.ZqSocialGPGS.ZqLocalUserGPGS.ZqLocalUserGPGSIsAuthenticated", _ => isSignedIn);
        DeviceClass.Pretend("com.pandrel.ZqSocialGPGS.ZqLocalUserGPGS.ZqLocalUserGPGSAuthenticate", arguments =>
        {
            isSignedIn = true;
            ((AndroidJavaProxyCallback)arguments[0]!).OnCallback(true);
            return null;
        });
        DeviceClass.Pretend("com.pandrel.ZqSocialGPGS.ZqSocialGPGS.ZqSocialGPGSHasPermission", static _ => true);
        DeviceClass.Pretend("com.pandrel.ZqSocialGPGS.ZqSavedGamesGPGS.ZqSavedGamesGPGSSetCallbacks", arguments =>
        {
            (saved, loaded) = ((AndroidJavaProxyCallback)arguments[0]!, (AndroidJavaProxyCallback)arguments[1]!);
            return null;
        });
        games.Initialize();
        games.SetFloat("share", 2.4f);
        games.SetString("name", "Odda", isNeedSave: true);
        Assert.Equal("""Play Games: ZqSavedGamesGPGSSaveGameProgress {"share":2.4,"name":"Odda"}""", outbox[^1]);
        Assert.Equal((2, 5, "Odda", "none"), (games.GetInt("share"), games.GetInt("name", 5), games.GetString("name"), games.GetString("share", "none")));

        saved.OnCallback(false);
        Assert.Equal("Play Games: ZqSavedGamesGPGSLoadGameProgress", outbox[^1]);
        loaded.OnCallback("""{"share":7,"day":"2031-05-01T00:00:00"}""");
        Assert.Equal((true, 7f, new DateTime(2031, 5, 1), false), (games.IsLoaded, games.GetFloat("share"), games.GetDateTime("day"), games.HasKey("name")));
        loaded.OnCallback("[1");
        Assert.Equal((false, false), (games.IsLoaded, games.HasKey("share")));
        Assert.Equal(["save False", "load True", "load False"], told);
    }
}
