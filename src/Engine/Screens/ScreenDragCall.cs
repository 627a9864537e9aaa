using System.Numerics;
using System.Reflection;

namespace Brakkel.Engine;

/// Passes on how far a finger has moved since the last time: as it is, or only sideways.
sealed class ScreenDragCall : ScreenCall, IDragged
{
    void IDragged.WhenDragged(PointerEvent pointer) => Call(Passes(Operation) switch
    {
        var type when type == typeof(PointerEvent) => pointer,
        var type when type == typeof(Vector2) => pointer.Delta,
        _ => pointer.Delta.X,
    });

    public static Type? Passes(MethodInfo operation) => operation.GetParameters() is [var only] ? only.ParameterType : null;
    public static bool Takes(MethodInfo operation) => Passes(operation) is { } type && (type == typeof(PointerEvent) || type == typeof(Vector2) || type == typeof(float));
}
