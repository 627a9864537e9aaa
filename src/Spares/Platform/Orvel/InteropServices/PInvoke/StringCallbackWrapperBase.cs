namespace Modules.Orvel.InteropServices.PInvoke;

public abstract class StringCallbackWrapperBase(CallbackWrapperOptions options) : CallbackWrapper(options)
{
    /// <summary>Kept in a field so that it isn't garbage-collected, because native code may call it at any time.</summary>
    static readonly StringCallback.Function entry = Invoke;

    public StringCallback GetCallback() => new(ToIntPtr(), entry);

    public static implicit operator StringCallback(StringCallbackWrapperBase wrapper)
    {
        ArgumentNullException.ThrowIfNull(wrapper);
        return wrapper.GetCallback();
    }

    /// <summary>Called by native code.</summary>
    public static void Invoke(nint token, string value) => Deliver<StringCallbackWrapperBase>(token, w => w.OnInvoke(value));

    protected abstract void OnInvoke(string value);
}
