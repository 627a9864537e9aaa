namespace Modules.Orvel.InteropServices.AndroidJni;

public sealed class BooleanCallbackWrapper(string javaInterface, Action<bool>? callback) : BooleanCallbackWrapperBase(javaInterface)
{
    public BooleanCallbackWrapper(Action<bool>? callback) : this("org.orvel.foundation.callbacks.EngineBooleanCallback", callback) { }

    public override void onComplete(bool value) => callback?.Invoke(value);
}
