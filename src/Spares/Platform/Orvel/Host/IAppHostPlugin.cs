namespace Modules.Orvel;

/// <summary>A plug-in that extends an application host.</summary>
public interface IAppHostPlugin
{
    AppHostLayer Layer { get; }

    /// <summary>Called when the plug-in is added to the builder.</summary>
    void Setup(IAppHostBuilder builder);

    /// <summary>Called when the host starts. All plug-ins of a layer are configured before the first of them runs.</summary>
    Task ConfigureAsync(IAppHost host);
    Task RunAsync(IAppHost host);
}
