namespace Modules.AbTests;

/// <summary>The decision for one analytics service.</summary>
public sealed class SamplingServiceStorageDatum
{
    /// <summary>The events that may be left out, as last configured.</summary>
    public List<string> EventSamplingData = [];
    /// <summary>Whether this player sends none of these events. Null until this has been decided.</summary>
    public bool? IsEventSamplingEnabled;
}
