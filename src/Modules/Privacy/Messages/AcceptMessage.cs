namespace Modules.Privacy;

// The names and their order are the server's own.
sealed class AcceptMessage
{
    public string appId = "", idfa = "", idfv = "", osType = "";
    public bool targeting;
    public string deviceId = "";
}
