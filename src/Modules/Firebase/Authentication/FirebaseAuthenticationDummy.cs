namespace Modules.Firebase;

public sealed class FirebaseAuthenticationDummy : IFirebaseAuthentication
{
    public bool IsLoggedIn => false;
    public void SignIn(string token, Action<bool>? callback) => callback?.Invoke(false);
}
