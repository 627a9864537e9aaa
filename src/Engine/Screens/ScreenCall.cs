using System.Reflection;

namespace Brakkel.Engine;

/// <summary>Calls a method of a class when the line is pressed. A toggle passes its state to the method, unless the line gives a value.</summary>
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
