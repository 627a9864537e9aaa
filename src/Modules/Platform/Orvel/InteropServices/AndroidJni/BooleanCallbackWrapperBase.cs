namespace Modules.Orvel.InteropServices.AndroidJni;

public abstract class BooleanCallbackWrapperBase(string javaInterface) : AndroidJavaProxy(javaInterface)
{
    /// <summary>Called by the device.</summary>
    public abstract void onComplete(bool value);
}
