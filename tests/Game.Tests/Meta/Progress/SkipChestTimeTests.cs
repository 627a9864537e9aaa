using Brakkel.Ads;
using Brakkel.Composition;
using Brakkel.Meta;

namespace Brakkel.Tests.Meta;

public sealed class SkipChestTimeTests() : StoredGameTest(Noon)
{
    static readonly DateTime Noon = new(2026, 5, 4, 12, 0, 0, DateTimeKind.Local);

    static SkipChestTimeDataService Skips => Get<SkipChestTimeDataService>();

    [Fact]
    public void After_six_adverts_it_rests_for_a_day()
    {
        var watched = GameStart.ProjectContainer.Resolve<AdManagerProvider>().ADVo.PlacementShowCount["skip_chest_time_reward_video"] = [.. Enumerable.Repeat(Noon, 5)];
        Assert.False(Skips.IsLimitReached());
        watched.Add(Noon);
        Assert.True(Skips.IsLimitReached());
        Skips.ReachLimit();
        SetCalendar(Noon.AddHours(23));
        Restart();
        Assert.True(Skips.IsLimitReached());
        Await(Noon.AddHours(25));
        Assert.False(Skips.IsLimitReached());
    }

    [Fact]
    public void Adverts_count_again_after_the_clock_stood_ahead()
    {
        SetCalendar(Noon.AddDays(30));
        Restart();
        Skips.ReachLimit();
        SetCalendar(Noon);
        Restart();
        Await(Noon.AddHours(25));
        Assert.False(Skips.IsLimitReached());
        GameStart.ProjectContainer.Resolve<AdManagerProvider>().ADVo.PlacementShowCount["skip_chest_time_reward_video"] = [.. Enumerable.Repeat(Noon.AddHours(26), 6)];
        Await(Noon.AddHours(27));
        Assert.True(Skips.IsLimitReached());
    }
}
