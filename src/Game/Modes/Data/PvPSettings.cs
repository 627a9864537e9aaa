namespace Brakkel.Modes;

public class PvPSettings
{
    int timeActiveHours = 24;
    int timeInactiveHours = 48;
    int encounterDurationMinutes = 30;
    int botUpdateIntervalSeconds = 2;
    /// <summary>The ids of enemies that don't count in duels, such as barrels.</summary>
    List<string> ignoredMobs = [];

    public int TimeActiveHours => timeActiveHours;
    public int TimeInactiveHours => timeInactiveHours;
    public int EncounterDurationMinutes => encounterDurationMinutes;
    public int BotUpdateIntervalSeconds => botUpdateIntervalSeconds;
    public List<string> IgnoredMobs => ignoredMobs;

    public void SetRemoteData(int activeHours, int inactiveHours, int durationMinutes, int updateIntervalSeconds, List<string> ignored) =>
        (timeActiveHours, timeInactiveHours, encounterDurationMinutes, botUpdateIntervalSeconds, ignoredMobs)
            = (activeHours, inactiveHours, durationMinutes, Math.Max(updateIntervalSeconds, 1), ignored);
}
