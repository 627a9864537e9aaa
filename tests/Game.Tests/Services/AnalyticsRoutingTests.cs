using Brakkel.Analytics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Modules.Analytics;
using Modules.Facebook;
using Modules.General.Abstraction;
using Modules.Platform;
using NSubstitute;

namespace Brakkel.Tests;

public class AnalyticsRoutingTests : GameTest
{
    readonly AnalyticsEvent events;
    readonly List<string> sent = [];

    public AnalyticsRoutingTests()
    {
        var manager = Substitute.For<IAnalyticsManager>();
        manager.When(m => m.SendEvent(Arg.Any<string>(), Arg.Any<Dictionary<string, string>?>())).Do(call => Note("all", call.ArgAt<string>(0), call.Arg<Dictionary<string, string>>()));
        manager.When(m => m.SendEvent(Arg.Any<Type>(), Arg.Any<string>(), Arg.Any<Dictionary<string, string>?>()))
            .Do(call => Note(call.Arg<Type>().Name.Replace("AnalyticsServiceImplementor", ""), call.ArgAt<string>(1), call.Arg<Dictionary<string, string>>()));
        Core.Services.CreateServiceSingleton<IAnalyticsManager, IAnalyticsManager>(manager);
        var hub = new ServicesHub();
        new BrakkelAnalyticsService(hub).Initialize();
        events = hub.EventsService.AnalyticsEvent;
    }

    void Note(string receiver, string name, Dictionary<string, string> parameters) =>
        sent.Add($"{receiver}: {name} {string.Join(' ', parameters.Where(p => p.Key != "session_id").Select(p => $"{p.Key}={p.Value}"))}");

    [Fact]
    public void A_custom_event_goes_where_it_is_wanted()
    {
        GameLoop.Step(0.25f);
        events.SendCustomAnalyticsEvent(new("quest_completed", new() { ["quest_id"] = "7" }));
        events.SendCustomAnalyticsEvent(new("pvp_duel_start", false, false, true, []));
        Assert.Equal(
        [
            "Amplitude: quest_completed quest_id=7 relatime_since_startup=0.25",
            "Firebase: quest_completed quest_id=7 relatime_since_startup=0.25",
            "Adjust: pvp_duel_start relatime_since_startup=0.25",
        ], sent);
    }

    [Fact]
    public void Facebook_hears_nothing_before_consent_and_then_all_of_it()
    {
        List<string> heard = [];
        Outbox.Written += heard.Add;
        events.SendCustomAnalyticsEvent(new("core_loading_started", []));
        Assert.Empty(heard);
        ZqFacebookManager.SetUserConsent(true);
        ZqFacebookManager.Initialize();
        events.SendCustomAnalyticsEvent(new("core_loading_finished", []));
        Assert.Equal(["core_loading_started", "core_loading_finished"], heard.Select(static line => line.Split(' ')[2]));
    }

    [Fact]
    public void A_room_is_timed_and_counted_from_1()
    {
        events.SendCommonEvent(CommonEventData.Create(CommonEventType.SubLevelStart, 5, 2));
        GameLoop.Step(12.9f);
        events.SendCommonEvent(CommonEventData.Create(CommonEventType.SubLevelFinish, 5, CommonEvents.LevelResult.Exit, 2));
        Assert.Equal(["all: sublevel_start sublevel_number=3 level_number=5", "all: sublevel_finish sublevel_number=3 time=12 status=Exit level_number=5"], sent);
    }

    [Fact]
    public void Of_the_later_levels_only_every_tenth_is_told_to_all()
    {
        for (int level = 1; level <= 45; level++)
            events.SendCommonEvent(CommonEventData.Create(CommonEventType.LevelFinish, level, 0));
        int[] expected = [.. Enumerable.Range(1, 20), 30, 40];
        Assert.Equal(expected.Select(l => $"Adjust: level_finished CurrentAbsoluteLevel={l} SubLevelIndex=0 LevelResult=Complete"), sent.Where(s => s.StartsWith("Adjust", StringComparison.Ordinal)));
    }
}
