namespace Modules.Adjust;

public struct EventTokenStruct
{
    public string eventName, eventToken;
}
