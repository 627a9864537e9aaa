namespace Brakkel.Engine;

/// <summary>A value that the tasks of a tree can share under a name.</summary>
public abstract class SharedVariable
{
    public abstract Type ValueType { get; }

    /// <summary>The value as an object, for code that doesn't know its type.</summary>
    internal abstract object? Boxed { get; set; }
}

/// <summary>The base class for variables of any type, for example `class SharedPath : SharedVariable&lt;List&lt;Vector3&gt;&gt;;`.</summary>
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
