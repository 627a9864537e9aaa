namespace Modules.Platform;

/// The time as a server knows it, whatever the player does to his clock.
public interface IServerTimeChecker
{
    /// Universal time, never before the last one that a server has confirmed.
    DateTime CheckedDate { get; }

    /// Universal time, by the difference to the server's clock.
    DateTime RealUtcTime { get; }
}
