namespace Modules.Orvel;

/// <summary>The plug-ins of one layer, in the order in which they were added.</summary>
public interface IAppHostPluginsHubChunk : IEnumerable<IAppHostPlugin>
{
    AppHostLayer Layer { get; }
    int Count { get; }

    /// <summary>Returns the plug-in of exactly this class, or null if there is none.</summary>
    IAppHostPlugin? Get(Type? type);
    T? Get<T>() where T : class, IAppHostPlugin;
}
