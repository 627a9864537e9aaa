using Newtonsoft.Json;

namespace Modules.DevMenu;

/// <summary>A text that the tester can only read.</summary>
public class WidgetTextModel : LabelledModel<WidgetTextView>
{
    string description = "";

    [JsonProperty(Order = 2)] public string Description { get => description; set => Set(ref description, value); }
}
