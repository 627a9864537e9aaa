namespace Modules.Privacy;

sealed class AcceptResponseMessage
{
    public string? appId, id, idfv, status;
    public bool targeting;
}
