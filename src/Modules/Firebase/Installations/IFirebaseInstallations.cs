namespace Modules.Firebase;

public interface IFirebaseInstallations : IFirebaseModule
{
    /// By what the service knows this installation; empty where it cannot tell.
    void FetchInstanceId(Action<string>? callback);
}
