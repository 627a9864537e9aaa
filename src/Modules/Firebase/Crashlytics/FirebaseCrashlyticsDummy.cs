namespace Modules.Firebase;

/// Nobody would hear of an exception, so it goes on.
public sealed class FirebaseCrashlyticsDummy : IFirebaseCrashlytics
{
    public void SetUserMetadata(string key, string value) { }
    public void SetUserId(string userId) { }
    public void LogException(Exception exception) => throw new Exception(exception.Message);
    public void Log(string message) { }
}
