namespace Modules.General.Abstraction;

public class ModulesSamplingAbTestData : IAbTestData
{
    /// Lets players who send everything be drawn once more.
    public virtual bool IsSamplingMigrationAllowed { get; set; }

    /// By the full name of the back-end's class.
    public virtual Dictionary<string, SamplingAbTestData> SamplingTestDataPerModule { get; set; } = new()
    {
        ["Modules.Adjust.AdjustAnalyticsServiceImplementor"] = new(),
        ["Modules.AppsFlyer.AppsFlyerAnalyticsServiceImplementor"] = new(),
        ["Modules.Firebase.FirebaseAnalyticsServiceImplementor"] = new() { SamplingDropPercent = 0, SamplingDropEvents = [] },
    };
}
