namespace Modules.Injection;

/// One thing that a container offers: made once, at the container's start or when it is first wanted.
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

    /// Made when it is first wanted.
    public Binding OnDemand()
    {
        IsEager = false;
        return this;
    }

    /// Its function gives a copy of a template, which has its services already.
    public Binding FromTemplate()
    {
        IsInjected = true;
        return this;
    }

    /// Found by its class alone, not by its interfaces.
    public Binding UnderOwnType()
    {
        Contracts = [Made];
        return this;
    }

    /// When its `Initialize` is called; the others have 0.
    public Binding Order(int order)
    {
        InitializationOrder = order;
        return this;
    }
}
