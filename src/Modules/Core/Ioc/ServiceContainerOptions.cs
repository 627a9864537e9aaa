namespace Brakkel.Core;

public sealed class ServiceContainerOptions
{
    /// Shared by all containers that are made without options.
    public static ServiceContainerOptions Default { get; } = new();

    public ServiceContainerMode Mode { get; init; } = ServiceContainerMode.RuntimeMultiThread;

    /// A scope also disposes of the transient services that it has made.
    public bool CaptureDisposableTransientServices { get; init; }

    /// The constructor with the most parameters is taken even where some of them cannot be served; those get null.
    public bool AllowToInjectDefaults { get; init; }
}
