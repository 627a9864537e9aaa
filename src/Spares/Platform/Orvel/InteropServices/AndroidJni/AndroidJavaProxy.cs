namespace Modules.Orvel.InteropServices.AndroidJni;

/// <summary>A C# object that the device can use like one of its own, because it implements the named Java interface.</summary>
public abstract class AndroidJavaProxy(string javaInterface)
{
    public string JavaInterface => javaInterface;
}
