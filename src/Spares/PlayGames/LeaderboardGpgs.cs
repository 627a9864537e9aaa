/*
 * Loads scores through the given ISocialGpgs and keeps them for reading. LoadScores and
 * LoadLocalUserScore both go through Load, which sends the request and passes a non-empty answer
 * on to their own step. Finish ends a started load. Set id and timeScope beforehand, since they
 * are read whenever a request is sent.
 */
using Modules.Gpgs.Social;

namespace Modules.Gpgs;

public sealed class LeaderboardGpgs(ISocialGpgs? social) : ILeaderboardGpgs
{
    /// <summary>Requests all available rows.</summary>
    const int AllRows = -1;

    public string id { get; set; } = "";
    public string title => "Default";
    public uint maxRange => 25;
    public LeaderboardType LeaderboardType { get; set; }
    public TimeScope timeScope { get; set; } = TimeScope.AllTime;
    public bool loading { get; private set; }
    public IScore[]? scores { get; private set; }
    public IScore? localUserScore { get; private set; }

    public UserScope userScope
    {
        get => throw new NotImplementedException();
        set => throw new NotImplementedException();
    }

    public RankRange range
    {
        get => throw new NotImplementedException();
        set => throw new NotImplementedException();
    }

    public void SetUserFilter(string[] userIDs) => throw new NotImplementedException();

    /// <summary>
    /// With CurrentPlayer the first answer ends the load. Otherwise a second request for the
    /// player's own score follows, loading stays true in between, and the callback waits for the
    /// second answer. If that one fails, the callback gets false although scores is already
    /// replaced.
    /// </summary>
    public void LoadScores(Action<bool>? callback) => Load("Error: can't load scores!", callback, loaded =>
    {
        scores = loaded;
        if (LeaderboardType == LeaderboardType.CurrentPlayer)
            Finish(true, callback);
        else
            LoadLocalUserScore(callback);
    });

    public void LoadLocalUserScore(Action<bool>? callback) => Load("Error: can't load local user scores!", callback, loaded =>
    {
        // Index 0 exists, because Load passes on only arrays with at least one score.
        localUserScore = loaded[0];
        Finish(true, callback);
    });

    void Load(string complaint, Action<bool>? callback, Action<IScore[]> then)
    {
        if (social is null)
        {
            CustomDebug.LogError(complaint);
            callback?.Invoke(false);
            return;
        }
        loading = true;
        social.LoadScores(id, LeaderboardType.CurrentPlayer, timeScope, AllRows, loaded =>
        {
            // Null and an empty array both count as failure, and the results of an earlier load
            // are then kept.
            if (loaded is { Length: > 0 })
                then(loaded);
            else
                Finish(false, callback);
        });
    }

    void Finish(bool isLoaded, Action<bool>? callback)
    {
        // Cleared before the callback, so that a callback that reads loading or starts another
        // load finds this one ended.
        loading = false;
        callback?.Invoke(isLoaded);
    }
}
