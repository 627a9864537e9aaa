using Newtonsoft.Json;

namespace Modules.DevMenu;

/// Something to read.
public class WidgetTextModel : LabelledModel<WidgetTextView>
{
    string description = "";

    [JsonProperty(Order = 2)] public string Description { get => description; set => Set(ref description, value); }
}
