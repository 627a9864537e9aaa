namespace Modules.Firebase;

/// <summary>
/// For builds that send no crash reports. Throws exceptions again instead of reporting them, so that they don't go unnoticed.
/// </summary>
public sealed class FirebaseCrashlyticsDummy : IFirebaseCrashlytics
{
    public void SetUserMetadata(string key, string value) { }
    public void SetUserId(string userId) { }
    public void LogException(Exception exception) => throw new Exception(exception.Message);
    public void Log(string message) { }
}
