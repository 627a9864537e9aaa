using System.Numerics;
using Newtonsoft.Json;

namespace Modules.DevMenu;

public class Vector3Model : PlainModel<Vector3View, Vector3>
{
    /// <summary>The value that is restored when the reset arrow is pressed.</summary>
    [JsonProperty(Order = 5)] public Vector3 DefaultValue { get; set; }

    protected override bool IsSame(Vector3 a, Vector3 b) => a.IsNear(b);
}
