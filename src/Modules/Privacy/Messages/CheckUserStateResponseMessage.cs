namespace Modules.Privacy;

sealed class CheckUserStateResponseMessage
{
    public bool targeting;
    public string? userStatus;
}
