namespace Modules.Orvel.InteropServices.AndroidJni;

public abstract class StringCallbackWrapperBase(string javaInterface) : AndroidJavaProxy(javaInterface)
{
    /// Called by the device.
    public abstract void onComplete(string value);
}
