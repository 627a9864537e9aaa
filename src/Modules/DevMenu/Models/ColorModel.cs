using Brakkel.Engine;
using Newtonsoft.Json;

namespace Modules.DevMenu;

public class ColorModel : PlainModel<ColorView, Color>
{
    bool isCollapsed = true;

    /// Where a press on the arrow brings it back to.
    [JsonProperty(Order = 5)] public Color DefaultColor { get; set; }

    /// Only the head is seen, without the picker.
    public bool IsCollapsed { get => isCollapsed; set => Set(ref isCollapsed, value); }

    protected override bool IsSame(Color a, Color b) => a.IsNear(b);
}
