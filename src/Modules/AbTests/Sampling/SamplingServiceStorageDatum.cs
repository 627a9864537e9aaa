namespace Modules.AbTests;

/// What was decided for one back-end.
public sealed class SamplingServiceStorageDatum
{
    /// As last configured.
    public List<string> EventSamplingData = [];
    /// True where this player sends none of them; null until it is drawn.
    public bool? IsEventSamplingEnabled;
}
