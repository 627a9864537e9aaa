namespace Modules.Orvel.InteropServices.AndroidJni;

/// An object of this side that the device takes for one of its own: it implements the named interface of the device's.
public abstract class AndroidJavaProxy(string javaInterface)
{
    public string JavaInterface => javaInterface;
}
