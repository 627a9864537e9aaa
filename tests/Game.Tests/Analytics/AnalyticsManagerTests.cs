using Brakkel.Core;
using Brakkel.Engine;
using Modules.AmplitudeAnalytics;
using Modules.Analytics;
using Modules.Firebase;
using Modules.General.Abstraction;
using Modules.Platform;
using NSubstitute;

namespace Brakkel.Tests;

public class AnalyticsManagerTests : GameTest
{
    readonly IAnalyticsProcessor processor = Substitute.For<IAnalyticsProcessor>();
    readonly List<string> sent = [];

    public AnalyticsManagerTests()
    {
        DataClasses.Register(typeof(AnalyticsManager).Assembly);
        processor.When(p => p.SendEvent(Arg.Any<string>(), Arg.Any<Dictionary<string, string>?>())).Do(c => sent.Add($"{c[0]}"));
        processor.When(p => p.SendEvent(Arg.Any<Type>(), Arg.Any<string>(), Arg.Any<Dictionary<string, string>?>())).Do(c => sent.Add($"{c[1]} to {((Type)c[0]).Name}"));
        processor.When(p => p.SetUserProperty(Arg.Any<Type>(), Arg.Any<string>(), Arg.Any<string>())).Do(c => sent.Add($"{c[1]}={c[2]} to {((Type)c[0]).Name}"));
        processor.When(p => p.SendImpressionEvent(Arg.Any<string>(), Arg.Any<string>(), Arg.Any<string>(), Arg.Any<float>(), Arg.Any<string>())).Do(c => sent.Add($"{c[0]} {c[3]} {c[4]}"));
    }

    [Fact]
    public void What_came_too_early_goes_out_after_a_restart_in_order_and_with_its_own_kind()
    {
        var early = new AnalyticsManager();
        early.SendEvent("first", new() { ["a"] = "1" });
        early.SendEvent(typeof(FirebaseAnalyticsServiceImplementor), "second", null);
        early.SendEvent("third", null);
        early.SendImpressionEvent("earned", "{}", "unit", 0.25f, "session 1");
        early.SetUserProperty([typeof(FirebaseAnalyticsServiceImplementor), typeof(AmplitudeAnalyticsServiceImplementor)], "name", "value");
        early.SetUserProperty((List<Type>?)null, "name", "value");

        var later = new AnalyticsManager();
        Services.CreateServiceSingleton<IAnalyticsProcessor, IAnalyticsProcessor>(processor);
        later.SendEvent("new", null);
        Assert.Equal(["first", "second to FirebaseAnalyticsServiceImplementor", "third", "new"], sent);
        processor.Received().SendEvent("first", Arg.Is<Dictionary<string, string>>(p => p["a"] == "1"));
        Assert.False(CustomPlayerPrefs.HasKey("analytics_event_cache"));

        sent.Clear();
        later.SetUserProperty(typeof(FirebaseAnalyticsServiceImplementor), "other", "value");
        later.SendImpressionEvent("earned", "{}", "unit", 0.5f, "session 2");
        Assert.Equal(
        [
            "name=value to FirebaseAnalyticsServiceImplementor", "name=value to AmplitudeAnalyticsServiceImplementor", "other=value to FirebaseAnalyticsServiceImplementor",
            "earned 0.25 session 1", "earned 0.5 session 2",
        ], sent);
    }

    [Theory]
    [InlineData("""[{"type":"Modules.Gone.BackEnd, Gone","eventName":"lost"},{"type":null,"eventName":"kept"}]""", "kept, new")]
    [InlineData("""[{"type":"System.IO.File, System.Runtime","eventName":"lost"}]""", "new")]
    [InlineData("""[{"eventName":""", "new")]
    public void A_stored_item_that_cannot_be_read_keeps_nothing_else(string stored, string expected)
    {
        ExpectErrors("analytics_event_cache cannot be read");
        CustomPlayerPrefs.SetString("analytics_event_cache", stored);
        var manager = new AnalyticsManager();
        Services.CreateServiceSingleton<IAnalyticsProcessor, IAnalyticsProcessor>(processor);
        manager.SendEvent("new", null);
        Assert.Equal(expected, string.Join(", ", sent));
    }
}
