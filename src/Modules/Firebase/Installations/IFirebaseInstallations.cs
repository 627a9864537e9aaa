namespace Modules.Firebase;

public interface IFirebaseInstallations : IFirebaseModule
{
    /// <summary>Passes the id that Firebase has given this installation to the callback, or an empty text if it can't be determined.</summary>
    void FetchInstanceId(Action<string>? callback);
}
