namespace Modules.Orvel;

/// Brings something into a host.
public interface IAppHostPlugin
{
    AppHostLayer Layer { get; }

    /// When it is added.
    void Setup(IAppHostBuilder builder);

    /// When the host starts: all of a layer are configured before the first of them runs.
    Task ConfigureAsync(IAppHost host);
    Task RunAsync(IAppHost host);
}
