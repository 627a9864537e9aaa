namespace Modules.Orvel.InteropServices.AndroidJni;

public abstract class StringCallbackWrapperBase(string javaInterface) : AndroidJavaProxy(javaInterface)
{
    /// <summary>Called by the device with the result of what it was asked to do.</summary>
    public abstract void onComplete(string value);
}
