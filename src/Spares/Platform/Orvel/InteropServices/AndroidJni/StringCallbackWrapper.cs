namespace Modules.Orvel.InteropServices.AndroidJni;

public sealed class StringCallbackWrapper(string javaInterface, Action<string>? callback) : StringCallbackWrapperBase(javaInterface)
{
    public StringCallbackWrapper(Action<string>? callback) : this("org.orvel.foundation.callbacks.EngineStringCallback", callback) { }

    public override void onComplete(string value) => callback?.Invoke(value);
}
