namespace Modules.Orvel.InteropServices.AndroidJni;

public abstract class StringCallbackWrapperBase(string javaInterface) : AndroidJavaProxy(javaInterface)
{
    /// <summary>Called by the device.</summary>
    public abstract void onComplete(string value);
}
