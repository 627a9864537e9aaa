using System.Collections;
using System.Globalization;
using Brakkel.Engine;

namespace Modules.Platform;

/// What the program tells services outside this machine. None of them is there, so each call ends here; whoever wants to see them listens.
/// Keys and other secrets are left out by those who call.
public static class Outbox
{
    static readonly Lock gate = new();
    static Action<string>? written;

    /// One line for each call, one at a time, on whatever thread it was made.
    public static event Action<string> Written
    {
        add
        {
            StaticState.Register(Forget);
            lock (gate)
                written += value;
        }
        remove
        {
            lock (gate)
                written -= value;
        }
    }

    public static void Put(string service, string call, params object?[] arguments)
    {
        lock (gate)
            written?.Invoke(string.Join(' ', [service + ":", call, .. arguments.Select(Text).Where(static t => t.Length > 0)]));
    }

    static void Forget() => written = null;

    static string Text(object? value) => value switch
    {
        null or ZqAndroidJavaCallback.AndroidJavaProxyCallback => "",
        string text => text,
        IDictionary map => string.Join(' ', map.Keys.Cast<object>().Select(key => $"{key}={Text(map[key])}")),
        IEnumerable list => $"[{string.Join(", ", list.Cast<object?>().Select(Text))}]",
        _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };
}
