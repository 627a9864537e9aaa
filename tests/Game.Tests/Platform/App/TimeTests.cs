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
        var local = DateTime.SpecifyKind(DateTime.Parse(now, CultureInfo.InvariantCulture), DateTimeKind.Local);
        Clock.SetCalendar(() => local.ToUniversalTime());
        Assert.Equal(DateTime.Parse(next, CultureInfo.InvariantCulture), new TimeProviderEngine().GetLerpedDayToTargetHours(10));
    }
}
