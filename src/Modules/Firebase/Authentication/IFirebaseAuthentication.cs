namespace Modules.Firebase;

public interface IFirebaseAuthentication : IFirebaseModule
{
    bool IsLoggedIn { get; }
    void SignIn(string token, Action<bool>? callback);
}
