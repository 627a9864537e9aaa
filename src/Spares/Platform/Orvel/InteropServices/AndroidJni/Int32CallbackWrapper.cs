namespace Modules.Orvel.InteropServices.AndroidJni;

public sealed class Int32CallbackWrapper(string javaInterface, Action<int>? callback) : Int32CallbackWrapperBase(javaInterface)
{
    public Int32CallbackWrapper(Action<int>? callback) : this("org.orvel.foundation.callbacks.EngineInt32Callback", callback) { }

    public override void onComplete(int value) => callback?.Invoke(value);
}
