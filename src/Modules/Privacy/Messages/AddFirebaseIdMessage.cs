namespace Modules.Privacy;

sealed class AddFirebaseIdMessage
{
    public string firebaseId = "", userId = "";
}
