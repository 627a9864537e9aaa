/*
 * Holds both the query and its results: set the id and the filters, call LoadScores, and read the
 * scores once the callback has run.
 */
namespace Modules.Gpgs.Social;

public interface ILeaderboard
{
    string id { get; set; }
    string title { get; }
    UserScope userScope { get; set; }
    RankRange range { get; set; }
    TimeScope timeScope { get; set; }
    uint maxRange { get; }
    bool loading { get; }
    IScore[]? scores { get; }
    IScore? localUserScore { get; }

    void SetUserFilter(string[] userIDs);
    void LoadScores(Action<bool>? callback);
}
