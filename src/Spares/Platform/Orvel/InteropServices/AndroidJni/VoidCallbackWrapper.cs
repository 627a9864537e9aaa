namespace Modules.Orvel.InteropServices.AndroidJni;

public sealed class VoidCallbackWrapper(string javaInterface, Action? callback) : VoidCallbackWrapperBase(javaInterface)
{
    public VoidCallbackWrapper(Action? callback) : this("org.orvel.foundation.callbacks.EngineVoidCallback", callback) { }

    public override void onComplete() => callback?.Invoke();
}
