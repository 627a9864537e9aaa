namespace Modules.Firebase;

public sealed class FirebaseCrashlyticsImplementation : IFirebaseCrashlytics
{
    public void SetUserMetadata(string key, string value) => FirebaseManager.Sdk.SetCrashKey(key, value);
    public void SetUserId(string userId) => FirebaseManager.Sdk.SetCrashUserId(userId);
    public void LogException(Exception exception) => FirebaseManager.Sdk.LogException(exception);
    public void Log(string message) => FirebaseManager.Sdk.LogCrashMessage(message);
}
