namespace Modules.Privacy;

sealed class AddIDFAMessage
{
    public string appId = "", idfa = "", userId = "", deviceId = "";
}
