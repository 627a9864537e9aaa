using Modules.General.Abstraction;
using Newtonsoft.Json;

namespace Brakkel.Tests;

public class AbTestDataTests
{
    static T Fill<T>(string json) where T : new()
    {
        var record = new T();
        JsonConvert.PopulateObject(json, record, new() { ObjectCreationHandling = ObjectCreationHandling.Replace });
        return record;
    }

    [Fact]
    public void What_comes_from_afar_takes_the_place_of_the_defaults()
    {
        var defaults = new ModulesSamplingAbTestData().SamplingTestDataPerModule;
        defaults["Modules.Adjust.AdjustAnalyticsServiceImplementor"].SamplingDropEvents.Clear();
        Assert.Equal(71, defaults["Modules.AppsFlyer.AppsFlyerAnalyticsServiceImplementor"].SamplingDropEvents.Count);

        var sent = Fill<SamplingAbTestData>("""{"SamplingDropEvents":["a","b"]}""");
        Assert.Equal(["a", "b"], sent.SamplingDropEvents);
        Assert.Equal(95, sent.SamplingDropPercent);
        Assert.Equal(["x"], Fill<ModulesSamplingAbTestData>("""{"SamplingTestDataPerModule":{"x":{}}}""").SamplingTestDataPerModule.Keys);
    }

    [Theory]
    [InlineData("{}", false)]
    [InlineData("""{"AttPopupTargetIosVersion":"1.0"}""", true)]
    [InlineData("""{"AttPopupTargetIosVersion":"14.5"}""", false)]
    [InlineData("""{"AttPopupTargetIosVersion":"1.0.1"}""", false)]
    public void The_system_s_version_decides_which_question_about_privacy_is_asked(string json, bool asksAboutTracking)
    {
        var data = Fill<AbTestPopupData>(json);
        Assert.Equal((asksAboutTracking, !asksAboutTracking), (data.IsShowAttPopup, data.IsShowGdprPopup));
    }
}
