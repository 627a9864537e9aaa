namespace Modules.Platform;

/// <summary>Provides the time according to a server, so that the player can't change it by changing the device's clock.</summary>
public interface IServerTimeChecker
{
    /// <summary>The current UTC time, but never earlier than the last time that the server has confirmed.</summary>
    DateTime CheckedDate { get; }

    /// <summary>The current UTC time: that of the device, corrected by its difference to the server's clock.</summary>
    DateTime RealUtcTime { get; }
}
