using Brakkel.Engine;
using Modules.Platform;

namespace Brakkel.Device;

/// Which moment is felt how, and how often.
public class HapticSettings : DataAsset
{
    HapticPattern defaultResponse = HapticPattern.LightImpact;
    Dictionary<HapticEventType, HapticPattern> eventToHapticResponse = [];
    Dictionary<HapticEventType, float> eventToMinDelayBetweenResponses = [];
    public bool editorOnlyLogResponses;

    public HapticPattern GetResponse(HapticEventType moment) => eventToHapticResponse.GetValueOrDefault(moment, defaultResponse);

    /// Seconds.
    public float GetMinDelayBetweenResponses(HapticEventType moment) => eventToMinDelayBetweenResponses.GetValueOrDefault(moment);
}
