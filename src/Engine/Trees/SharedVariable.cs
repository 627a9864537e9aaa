namespace Brakkel.Engine;

/// A value that tasks of one tree share by its name.
public abstract class SharedVariable
{
    public abstract Type ValueType { get; }

    /// The value as an object; for code that knows the variable only by its name.
    internal abstract object? Boxed { get; set; }
}

/// The base for a variable of any type: `class SharedPath : SharedVariable<List<Vector3>>;`
public abstract class SharedVariable<T> : SharedVariable
{
    public T Value { get; set; } = default!;

    public override Type ValueType => typeof(T);

    internal override object? Boxed
    {
        get => Value;
        set => Value = (T)value!;
    }
}
