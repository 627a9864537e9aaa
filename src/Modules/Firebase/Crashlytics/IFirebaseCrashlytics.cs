namespace Modules.Firebase;

public interface IFirebaseCrashlytics : IFirebaseModule
{
    void SetUserMetadata(string key, string value);
    void SetUserId(string userId);
    void LogException(Exception exception);
    void Log(string message);
}
