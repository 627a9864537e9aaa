/*
 * Presents one score from the device and can report it through the platform that it was given. The
 * constructor replaces missing texts by empty ones and turns the time into a UTC date: 1000
 * milliseconds become one second past midnight on 1 January 1970. The board and the value may be
 * changed before ReportScore, which sends their current values, while the other properties keep
 * what was loaded.
 */
using Modules.Gpgs.Social;

namespace Modules.Gpgs;

public sealed class ScoreGpgs : IScoreGpgs
{
    readonly ISocialPlatform? social;

    internal ScoreGpgs(ISocialPlatform? social, string leaderboardID, NativeScore native)
    {
        (this.social, this.leaderboardID, value) = (social, leaderboardID, native.score);
        (date, formattedValue, userID, rank) = (NativeJson.ReadTime(native.timestampMillis), native.displayScore ?? "", native.playerId ?? "", (int)native.rank);
    }

    public string leaderboardID { get; set; }
    public long value { get; set; }
    public DateTime date { get; }
    public string formattedValue { get; }
    public string userID { get; }
    public int rank { get; }

    public void ReportScore(Action<bool>? callback)
    {
        if (social is not null)
        {
            social.ReportScore(value, leaderboardID, callback);
            return;
        }
        CustomDebug.LogError("Can't report score!!!");
        callback?.Invoke(false);
    }
}
