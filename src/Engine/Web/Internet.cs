using System.Net.NetworkInformation;

namespace Brakkel.Engine;

/// <summary>Tells whether this computer is connected to a network. Even then, a server may be out of reach.</summary>
public static class Internet
{
    static InternetAccess? pretended;
    static Action? changed;

    public static InternetAccess Access => pretended ?? Look();

    /// <summary>Raised on the main thread when something about the network has changed.</summary>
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
        remove
        {
            changed -= value;
            if (changed is null)
                Forget();
        }
    }

    /// <summary>Simulates a kind of network access, for tests.</summary>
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
