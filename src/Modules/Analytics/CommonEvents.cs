using System.Globalization;
using Brakkel.Engine;

namespace Modules.Analytics;

/// <summary>The events that all games of this publisher report under the same names. They are sent to all analytics services.</summary>
public static partial class CommonEvents
{
    public enum LevelResult { Complete, Fail, Exit, Reload, Skip }
    public enum UnlockType { Free, InApp, Ads, Progress, Roulette, DailyGift, Other }

    /// <summary>Empty until the first session starts.</summary>
    static string sessionId = "";

    public static void SendSessionStart()
    {
        if (sessionId.Length == 0)
            StaticState.Register(static () => sessionId = "");
        sessionId = new TimeSpan(Clock.Now.Ticks).TotalMilliseconds.ToString("F17", CultureInfo.InvariantCulture);
        Send("session_start", new() { ["session_id"] = sessionId });
    }

    /// <summary>`sessionLength` is in seconds.</summary>
    public static void SendSessionFinish(int sessionLength) =>
        Send("session_finish", new() { ["time"] = $"{sessionLength}", ["session_id"] = sessionId });

    public static void SendPlaytime(int minutes) => Send("playtime", new() { ["count"] = $"{minutes}" });

    /// <summary>Throws when one of the optional parameters has the name of a standard one.</summary>
    public static void SendLevelStart(int levelNumber, string? levelId = null, IReadOnlyDictionary<string, string>? optionalParameters = null) =>
        Send("level_start", Level(new() { ["level_number"] = $"{levelNumber}", ["session_id"] = sessionId }, levelId, optionalParameters));

    public static void SendLevelFinish(int levelNumber, int levelTime, LevelResult result, string? levelId = null, IReadOnlyDictionary<string, string>? optionalParameters = null) =>
        Send("level_finish", Level(new()
        {
            ["level_number"] = $"{levelNumber}",
            ["time"] = $"{levelTime}",
            ["status"] = result.ToString(),
            ["session_id"] = sessionId,
        }, levelId, optionalParameters));

    public static void SendSubLevelStart(int levelNumber, int subLevelNumber, string? levelId = null) =>
        Send("sublevel_start", Level(new()
        {
            ["sublevel_number"] = $"{subLevelNumber}",
            ["level_number"] = $"{levelNumber}",
            ["session_id"] = sessionId,
        }, levelId));

    public static void SendSubLevelFinish(int levelNumber, int subLevelNumber, int matchTime, LevelResult result, string? levelId = null) =>
        Send("sublevel_finish", Level(new()
        {
            ["sublevel_number"] = $"{subLevelNumber}",
            ["time"] = $"{matchTime}",
            ["status"] = result.ToString(),
            ["level_number"] = $"{levelNumber}",
            ["session_id"] = sessionId,
        }, levelId));

    [Obsolete("Nothing evaluates this event any more.")]
    public static void SendUnlockContent(int levelNumber, UnlockType unlockType, string category, string name) =>
        Send("unlock_content", new()
        {
            ["level_number"] = $"{levelNumber}",
            ["unlock_type"] = unlockType.ToString(),
            ["category"] = category,
            ["name"] = name,
            ["session_id"] = sessionId,
        });

    static Dictionary<string, string> Level(Dictionary<string, string> parameters, string? levelId, IReadOnlyDictionary<string, string>? optionalParameters = null)
    {
        if (!string.IsNullOrEmpty(levelId))
            parameters.Add("level_id", levelId);
        foreach (var (name, value) in optionalParameters ?? new Dictionary<string, string>())
            parameters.Add(name, value);
        return parameters;
    }

    static void Send(string eventName, Dictionary<string, string> parameters) => AnalyticsManager.Instance?.SendEvent(eventName, parameters);
}
