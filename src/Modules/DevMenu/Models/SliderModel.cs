using Newtonsoft.Json;

namespace Modules.DevMenu;

/// <summary>A number that the tester changes with a slider. Code may also set a number outside the slider's range.</summary>
public class SliderModel : PlainModel<SliderView, float>
{
    float minValue, maxValue = 1;
    bool wholeNumbers;

    [JsonProperty(Order = 2)] public float Min { get => minValue; set => Set(ref minValue, value); }
    [JsonProperty(Order = 3)] public float Max { get => maxValue; set => Set(ref maxValue, value); }
    [JsonProperty(Order = 5)] public bool WholeNumbers { get => wholeNumbers; set => Set(ref wholeNumbers, value); }
}
