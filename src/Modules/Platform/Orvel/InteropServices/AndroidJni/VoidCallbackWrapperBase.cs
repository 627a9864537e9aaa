namespace Modules.Orvel.InteropServices.AndroidJni;

public abstract class VoidCallbackWrapperBase(string javaInterface) : AndroidJavaProxy(javaInterface)
{
    protected VoidCallbackWrapperBase() : this("org.orvel.foundation.callbacks.EngineVoidCallback") { }

    /// Called by the device.
    public abstract void onComplete();
}
