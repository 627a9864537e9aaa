namespace Modules.Firebase;

public sealed class FirebaseDatabaseDummy : IFirebaseDatabase
{
    public void SetUserData(string data, Action<bool>? callback) => callback?.Invoke(false);
    public void GetUserData(Action<string>? callback) => callback?.Invoke("");
}
