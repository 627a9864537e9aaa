namespace Brakkel.Engine;

/// <summary>Calls the listeners of a plain C# event as carefully as <see cref="Listeners{T}"/> calls its own.</summary>
public static class EventCalls
{
    /// <summary>Calls all listeners. If one of them fails, the error is logged with the object that it belongs to, and the others still run.</summary>
    public static void CallEach<T>(this T? listeners, Action<T> call, object? where = null) where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                call(listener);
            }
            catch (Exception error)
            {
                Log.Exception(error, where);
            }
    }
}
