using Brakkel.Engine;
using Modules.Platform;

namespace Brakkel.Device;

/// <summary>The haptic pattern for each kind of moment, and the minimum delay between two of them.</summary>
public class HapticSettings : DataAsset
{
    HapticPattern defaultResponse = HapticPattern.LightImpact;
    Dictionary<HapticEventType, HapticPattern> eventToHapticResponse = [];
    Dictionary<HapticEventType, float> eventToMinDelayBetweenResponses = [];
    public bool editorOnlyLogResponses;

    public HapticPattern GetResponse(HapticEventType moment) => eventToHapticResponse.GetValueOrDefault(moment, defaultResponse);

    /// <summary>In seconds.</summary>
    public float GetMinDelayBetweenResponses(HapticEventType moment) => eventToMinDelayBetweenResponses.GetValueOrDefault(moment);
}
