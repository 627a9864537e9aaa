using Brakkel.Engine;
using Newtonsoft.Json;

namespace Modules.DevMenu;

public class ColorModel : PlainModel<ColorView, Color>
{
    bool isCollapsed = true;

    /// <summary>The colour that is restored when the reset arrow is pressed.</summary>
    [JsonProperty(Order = 5)] public Color DefaultColor { get; set; }

    /// <summary>Whether the colour picker is hidden and only the header is visible.</summary>
    public bool IsCollapsed { get => isCollapsed; set => Set(ref isCollapsed, value); }

    protected override bool IsSame(Color a, Color b) => a.IsNear(b);
}
