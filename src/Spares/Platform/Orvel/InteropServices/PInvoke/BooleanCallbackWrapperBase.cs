namespace Modules.Orvel.InteropServices.PInvoke;

public abstract class BooleanCallbackWrapperBase(CallbackWrapperOptions options) : CallbackWrapper(options)
{
    /// <summary>Kept in a field so that it isn't garbage-collected, because native code may call it at any time.</summary>
    static readonly BooleanCallback.Function entry = Invoke;

    public BooleanCallback GetCallback() => new(ToIntPtr(), entry);

    public static implicit operator BooleanCallback(BooleanCallbackWrapperBase wrapper)
    {
        ArgumentNullException.ThrowIfNull(wrapper);
        return wrapper.GetCallback();
    }

    /// <summary>Called by native code.</summary>
    public static void Invoke(nint token, bool value) => Deliver<BooleanCallbackWrapperBase>(token, w => w.OnInvoke(value));

    protected abstract void OnInvoke(bool value);
}
