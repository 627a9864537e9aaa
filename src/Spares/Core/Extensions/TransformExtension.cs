using Brakkel.Engine;

namespace Brakkel.Core;

/// <summary>Methods that change one coordinate of a position and keep the others.</summary>
public static class TransformExtension
{
    public static void SetLocalPositionX(this Transform t, float x) => t.LocalPosition = t.LocalPosition with { X = x };
    public static void SetLocalPositionY(this Transform t, float y) => t.LocalPosition = t.LocalPosition with { Y = y };
    public static void SetLocalPositionZ(this Transform t, float z) => t.LocalPosition = t.LocalPosition with { Z = z };
    public static void SetGlobalPositionX(this Transform t, float x) => t.Position = t.Position with { X = x };
    public static void SetGlobalPositionY(this Transform t, float y) => t.Position = t.Position with { Y = y };
    public static void SetGlobalPositionZ(this Transform t, float z) => t.Position = t.Position with { Z = z };

    /// <summary>Returns the object's path for log messages, such as "/Root/Child/Grandchild".</summary>
    public static string FullTransformName(this Transform? t) => t is null ? "" : $"{t.Parent.FullTransformName()}/{t.SceneObject.Name}";
}
