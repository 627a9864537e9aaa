namespace Modules.Orvel.InteropServices.AndroidJni;

public abstract class VoidCallbackWrapperBase(string javaInterface) : AndroidJavaProxy(javaInterface)
{
    protected VoidCallbackWrapperBase() : this("org.orvel.foundation.callbacks.EngineVoidCallback") { }

    /// <summary>Called by the device when it has done what it was asked to do.</summary>
    public abstract void onComplete();
}
