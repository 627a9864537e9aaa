/*
 * Describes one entry of a leaderboard, of which only the board and the value can be changed
 * before reporting.
 */
namespace Modules.Gpgs.Social;

public interface IScore
{
    string leaderboardID { get; set; }
    long value { get; set; }
    DateTime date { get; }
    string formattedValue { get; }
    string userID { get; }
    int rank { get; }

    void ReportScore(Action<bool>? callback);
}
