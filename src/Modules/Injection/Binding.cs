namespace Modules.Injection;

/// <summary>Something that a container provides. It is created only once, at the container's start or when it is first needed.</summary>
public sealed class Binding
{
    internal readonly Type Made;
    internal readonly Func<object> Make;
    internal IReadOnlyCollection<Type> Contracts;
    internal object? Instance;
    internal bool IsEager = true, IsBeingMade, IsOwned = true, IsInjected;
    internal int InitializationOrder;

    internal Binding(Type made, Func<object> make)
    {
        (Made, Make) = (made, make);
        Contracts = [made, .. made.GetInterfaces()];
    }

    /// <summary>Creates the object only when it is first needed. An <see cref="IInitializable"/> is still created at the container's start.</summary>
    public Binding OnDemand()
    {
        IsEager = false;
        return this;
    }

    /// <summary>Tells the container that the function returns a copy of a template, whose components already have their services.</summary>
    public Binding FromTemplate()
    {
        IsInjected = true;
        return this;
    }

    /// <summary>Makes the object available only by its class, not by its interfaces.</summary>
    public Binding UnderOwnType()
    {
        Contracts = [Made];
        return this;
    }

    /// <summary>Sets when `Initialize` is called. Objects with a lower order come first; the default is 0.</summary>
    public Binding Order(int order)
    {
        InitializationOrder = order;
        return this;
    }
}
