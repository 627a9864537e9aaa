using Brakkel.Engine;

namespace Modules.Orvel;

public static class AppHostBuilderExtension
{
    public static Task BuildAndRunAsync(this IAppHostBuilder builder, IAppLifecycleHandler handler) => builder.AddAppLifecycleHandler(handler).BuildAndRunAsync();

    /// A start that fails is also logged, for those who don't wait for it.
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
