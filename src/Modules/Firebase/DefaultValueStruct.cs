namespace Modules.Firebase;

public struct DefaultValueStruct
{
    public string key, value, description;
}
