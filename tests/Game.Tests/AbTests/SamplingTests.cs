using Brakkel.Core;
using Modules.AbTests;
using Modules.General.Abstraction;
using Modules.Platform;
using NSubstitute;

namespace Brakkel.Tests;

public class SamplingTests : GameTest
{
    const string Adjust = "Modules.Adjust.AdjustAnalyticsServiceImplementor", Firebase = "Modules.Firebase.FirebaseAnalyticsServiceImplementor";

    readonly IAnalyticsManager manager = Substitute.For<IAnalyticsManager>();
    readonly List<string> joined = [];
    readonly ModulesSamplingAbTestData data = new();

    public SamplingTests()
    {
        manager.SendEvent("analytics_join", Arg.Do<Dictionary<string, string>?>(p => joined.Add(p!["module_name"])));
        var abTests = Substitute.For<IAbTestService>();
        abTests.IsReady.Returns(true);
        abTests.TestsData.Returns(new Dictionary<Type, IAbTestData> { [typeof(ModulesSamplingAbTestData)] = data });
        Services.CreateServiceSingleton<IAnalyticsManager, IAnalyticsManager>(manager);
        Services.CreateServiceSingleton<IAbTestService, IAbTestService>(abTests);
        _ = DataStateService.Instance;
    }

    static SamplingService Start()
    {
        var service = new SamplingService();
        InitializationStatus? told = null;
        service.InitializeService(Services.Container, () => told = InitializationStatus.Success, (_, status) => told = status);
        Assert.Equal(InitializationStatus.Success, told);
        return service;
    }

    [Fact]
    public void It_is_drawn_once_who_sends_what_comes_often()
    {
        data.SamplingTestDataPerModule[Adjust].SamplingDropPercent = 100;
        var first = Start();
        Assert.True(first.IsBlockingEventsEnabledForModule(Adjust));
        Assert.Contains("sublevel_start", first.FindBlockedEventsListForModule(Adjust));
        Assert.False(first.IsBlockingEventsEnabledForModule(Firebase));
        Assert.Contains(Firebase, joined);
        Assert.Empty(first.FindBlockedEventsListForModule("unknown"));

        joined.Clear();
        data.SamplingTestDataPerModule[Adjust] = new() { SamplingDropPercent = 0, SamplingDropEvents = ["new"] };
        var second = Start();
        Assert.True(second.IsBlockingEventsEnabledForModule(Adjust));
        Assert.Equal(["new"], second.FindBlockedEventsListForModule(Adjust));
        Assert.Empty(joined);
    }

    [Theory]
    [InlineData("{ half")]
    [InlineData("""{ "DataPerModule": null }""")]
    [InlineData($$"""{ "DataPerModule": { "{{Firebase}}": null } }""")]
    public void What_was_drawn_and_is_damaged_is_drawn_anew(string stored)
    {
        ExpectErrors("app.sampling.new cannot be read");
        CustomPlayerPrefs.SetString("app.sampling.new", stored);
        Start();
        Assert.Contains(Firebase, joined);
    }

    [Fact]
    public void Where_it_is_allowed_one_back_end_is_drawn_once_more()
    {
        foreach (var module in data.SamplingTestDataPerModule.Values)
            module.SamplingDropPercent = 0;
        Start();
        foreach (var module in data.SamplingTestDataPerModule.Values)
            module.SamplingDropPercent = 100;
        data.IsSamplingMigrationAllowed = true;
        for (int run = 0; run < 2; run++)
        {
            var service = Start();
            Assert.Equal([true, false, false], data.SamplingTestDataPerModule.Keys.Select(service.IsBlockingEventsEnabledForModule));
        }
    }
}
