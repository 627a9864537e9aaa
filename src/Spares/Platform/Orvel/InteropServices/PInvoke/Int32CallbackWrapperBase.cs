namespace Modules.Orvel.InteropServices.PInvoke;

public abstract class Int32CallbackWrapperBase(CallbackWrapperOptions options) : CallbackWrapper(options)
{
    /// <summary>Kept in a field so that it isn't garbage-collected, because native code may call it at any time.</summary>
    static readonly Int32Callback.Function entry = Invoke;

    public Int32Callback GetCallback() => new(ToIntPtr(), entry);

    public static implicit operator Int32Callback(Int32CallbackWrapperBase wrapper)
    {
        ArgumentNullException.ThrowIfNull(wrapper);
        return wrapper.GetCallback();
    }

    /// <summary>Called by native code.</summary>
    public static void Invoke(nint token, int value) => Deliver<Int32CallbackWrapperBase>(token, w => w.OnInvoke(value));

    protected abstract void OnInvoke(int value);
}
