using Brakkel.Engine;

namespace Modules.Orvel;

public static class AppHostBuilderExtension
{
    public static Task BuildAndRunAsync(this IAppHostBuilder builder, IAppLifecycleHandler handler) => builder.AddAppLifecycleHandler(handler).BuildAndRunAsync();

    /// <summary>Builds and starts the host. Errors are thrown but also logged, because the caller may not await the task.</summary>
    public static async Task BuildAndRunAsync(this IAppHostBuilder builder)
    {
        try
        {
            await builder.Build().RunAsync();
        }
        catch (Exception error)
        {
            Log.Exception(error);
            throw;
        }
        finally
        {
            Log.Info($"Thread Id = {Environment.CurrentManagedThreadId}");
        }
    }
}
