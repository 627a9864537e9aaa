using System.Numerics;
using Brakkel.Engine;
using Newtonsoft.Json;

namespace Modules.DevMenu;

/// <summary>The position, rotation and scale of a scene object. Set `Transform` first, because it overwrites the other values.</summary>
public class TransformModel : LabelledModel<TransformView>
{
    public Action? onChange;
    Transform? transform;
    Vector3 localPosition, localRotation, localScale;

    public Transform? Transform
    {
        get => transform;
        set
        {
            transform = value;
            if (value.Exists())
                (LocalPosition, LocalRotation, LocalScale) = (value.LocalPosition, value.LocalEulerAngles, value.LocalScale);
        }
    }

    [JsonProperty(Order = 2)]
    public Vector3 LocalPosition { get => localPosition; set => Change(ref localPosition, value, static (to, position) => to.LocalPosition = position); }

    /// <summary>In degrees around the x, y and z axes.</summary>
    [JsonProperty(Order = 3)]
    public Vector3 LocalRotation { get => localRotation; set => Change(ref localRotation, value, static (to, degrees) => to.LocalEulerAngles = degrees); }

    [JsonProperty(Order = 4)]
    public Vector3 LocalScale { get => localScale; set => Change(ref localScale, value, static (to, scale) => to.LocalScale = scale); }

    void Change(ref Vector3 field, Vector3 value, Action<Transform, Vector3> write)
    {
        if (field.IsNear(value))
            return;
        field = value;
        if (transform.Exists())
            write(transform, value);
        if (View is not { } view)
            return;
        view.ShowValue();
        onChange?.Invoke();
        onWidgetValueChanged?.Invoke();
    }
}
