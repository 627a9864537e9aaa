using System.Numerics;
using Newtonsoft.Json;

namespace Modules.DevMenu;

public class Vector2Model : PlainModel<Vector2View, Vector2>
{
    /// <summary>The value that is restored when the reset arrow is pressed.</summary>
    [JsonProperty(Order = 5)] public Vector2 DefaultValue { get; set; }

    protected override bool IsSame(Vector2 a, Vector2 b) => a.IsNear(b);
}
