using System.Numerics;
using System.Reflection;

namespace Brakkel.Engine;

/// Calls an operation of a class when its line is pressed. A switch passes its state, unless the line names a value.
class ScreenCall : Component
{
    public object Target = null!;
    public MethodInfo Operation = null!;
    public object? Value;

    protected internal override void WhenStarted()
    {
        if (this.GetComponent<Toggle>() is { } toggle)
            toggle.Changed.Add(on => Call(Value ?? on));
        else
            this.GetComponent<Button>()?.Clicked.Add(_ => Call(Value));
    }

    protected void Call(object? value)
    {
        if (!Target.Exists())
            return;
        try
        {
            Operation.Invoke(Target, Operation.GetParameters().Length == 0 ? [] : [value]);
        }
        catch (TargetInvocationException error)
        {
            Log.Exception(error.InnerException!, Target);
        }
    }
}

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
