namespace Modules.Firebase;

public sealed class FirebaseInstallationsDummy : IFirebaseInstallations
{
    public void FetchInstanceId(Action<string>? callback) => callback?.Invoke("");
}
