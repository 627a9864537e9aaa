namespace Modules.Orvel.InteropServices.AndroidJni;

public abstract class BooleanCallbackWrapperBase(string javaInterface) : AndroidJavaProxy(javaInterface)
{
    /// Called by the device.
    public abstract void onComplete(bool value);
}
