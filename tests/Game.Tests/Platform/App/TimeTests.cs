using System.Globalization;
using Brakkel.Engine;
using Brakkel.Platform;

namespace Brakkel.Tests;

public class TimeTests : GameTest
{
    [Fact]
    public void The_scales_of_all_who_slow_the_game_multiply_and_come_back()
    {
        var service = new TimeScaleService();
        Assert.Equal((0, 1), (service.GetTimeScale(TimeScaleAxis.Pause), service.GetTotalTimeScale()));
        var seen = new List<float>();
        foreach (var (axis, value) in new[] { (TimeScaleAxis.SelectCardWindow, 0.3f), (TimeScaleAxis.Common, 0.5f), (TimeScaleAxis.Pause, 0), (TimeScaleAxis.Common, 1), (TimeScaleAxis.Pause, 1) })
        {
            service.SetTimeScale(axis, value);
            seen.Add(Clock.Scale);
        }
        Assert.Equal([0.3f, 0.15f, 0, 0, 0.3f], seen);
    }

    [Theory]
    [InlineData("2026-03-31 09:15", "2026-03-31 10:15")]
    [InlineData("2026-03-31 10:15", "2026-04-01 10:15")]
    [InlineData("2026-03-31 11:15", "2026-04-01 10:15")]
    public void The_next_time_that_it_is_ten(string now, string next)
    {
        Clock.SetCalendar(() => Local(now).ToUniversalTime());
        Assert.Equal(Local(next), new TimeProviderEngine().GetLerpedDayToTargetHours(10));
    }

    [Theory]
    [InlineData("2031-01-31 12:00", "2031-02-01 12:00", "2031-01-31 12:00")]
    [InlineData("2031-01-31 15:20", "2031-02-01 12:20", "2031-01-31 12:00")]
    [InlineData("2031-02-01 09:05", "2031-02-01 12:05", "2031-01-31 12:00")]
    [InlineData("2032-01-01 00:00", "2032-01-01 12:00", "2031-12-31 12:00")]
    public void The_noons_around_a_time(string time, string next, string last) =>
        Assert.Equal((Local(next), Local(last)), (WallClock.Next(12, Local(time)), WallClock.Last(12, Local(time))));

    static DateTime Local(string time) => DateTime.Parse(time, CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal);
}
