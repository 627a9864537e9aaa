using Brakkel.Engine;

namespace Modules.Firebase;

public sealed class FirebaseInitializationImplementation : IFirebaseInitialization
{
    public const string Available = "Available";

    public int InitializationPriority => 100;

    /// <summary>Starts the Firebase library. If that fails, the error is logged and the other products are started nevertheless.</summary>
    public async Task Initialize(ZqFirebaseSettings? settings)
    {
        string status = await FirebaseManager.Sdk.CheckAndFixDependencies();
        if (status == Available)
            FirebaseManager.Sdk.Start(isLoggingEverything: CustomDebug.Enable);
        else
            Log.Error($"Could not resolve all Firebase dependencies: {status}");
    }
}
