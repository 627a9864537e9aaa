namespace Modules.Orvel.InteropServices.AndroidJni;

public abstract class Int32CallbackWrapperBase(string javaInterface) : AndroidJavaProxy(javaInterface)
{
    /// <summary>Called by the device.</summary>
    public abstract void onComplete(int value);
}
