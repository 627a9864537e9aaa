using Brakkel.Engine;

namespace Brakkel.Platform;

public sealed class TimeScaleService : ITimeScaleService
{
    readonly Dictionary<TimeScaleAxis, float> scales = [];

    public void SetTimeScale(TimeScaleAxis handle, float value)
    {
        scales[handle] = value;
        Clock.Scale = GetTotalTimeScale();
    }

    public float GetTimeScale(TimeScaleAxis handle) => scales.GetValueOrDefault(handle);

    public float GetTotalTimeScale()
    {
        float total = 1;
        foreach (float scale in scales.Values)
            total *= scale;
        return total;
    }
}
