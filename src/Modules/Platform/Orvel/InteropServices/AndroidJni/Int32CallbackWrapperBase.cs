namespace Modules.Orvel.InteropServices.AndroidJni;

public abstract class Int32CallbackWrapperBase(string javaInterface) : AndroidJavaProxy(javaInterface)
{
    /// Called by the device.
    public abstract void onComplete(int value);
}
