using System.Net.NetworkInformation;

namespace Brakkel.Engine;

/// Whether this machine has a network, as far as it knows itself: a server may still be out of reach.
public static class Internet
{
    static InternetAccess? pretended;
    static Action? changed;

    public static InternetAccess Access => pretended ?? Look();

    /// Something about the network is different. Told on the main thread.
    public static event Action Changed
    {
        add
        {
            if (changed is null)
            {
                StaticState.Register(Forget);
                NetworkChange.NetworkAddressChanged += Tell;
            }
            changed += value;
        }
        remove => changed -= value;
    }

    /// For tests: pulls the plug, or puts it in.
    public static void Pretend(InternetAccess access)
    {
        if (pretended is null)
            StaticState.Register(static () => pretended = null);
        pretended = access;
        Tell(null, EventArgs.Empty);
    }

    static InternetAccess Look()
    {
        var access = InternetAccess.None;
        foreach (var way in NetworkInterface.GetAllNetworkInterfaces())
            if (way.OperationalStatus == OperationalStatus.Up && way.NetworkInterfaceType is not (NetworkInterfaceType.Loopback or NetworkInterfaceType.Tunnel))
            {
                if (way.NetworkInterfaceType is not (NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2))
                    return InternetAccess.Local;
                access = InternetAccess.Mobile;
            }
        return access;
    }

    static void Tell(object? sender, EventArgs change) => MainThread.Post(static () => changed?.Invoke());

    static void Forget()
    {
        NetworkChange.NetworkAddressChanged -= Tell;
        changed = null;
    }
}
