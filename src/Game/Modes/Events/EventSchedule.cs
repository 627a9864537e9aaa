namespace Brakkel.Modes;

/// Events change at noon, by the local clock.
public static class EventSchedule
{
    const int UpdateTimeHours = 12;

    /// The next time that it is twelve o'clock something: minutes are kept, and what ends within that hour waits for tomorrow.
    public static DateTime NextUpdateTimeFrom(DateTime time) =>
        time.AddDays(time.Hour < UpdateTimeHours ? 0 : 1).AddHours(UpdateTimeHours - time.Hour);

    /// The most recent noon.
    public static DateTime LastUpdateTimeFrom(DateTime time) =>
        time.Date.AddDays(time.Hour < UpdateTimeHours ? -1 : 0).AddHours(UpdateTimeHours);
}
