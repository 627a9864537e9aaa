namespace Modules.Orvel.InteropServices.PInvoke;

public abstract class VoidCallbackWrapperBase(CallbackWrapperOptions options) : CallbackWrapper(options)
{
    /// <summary>Kept in a field so that it isn't garbage-collected, because native code may call it at any time.</summary>
    static readonly VoidCallback.Function entry = Invoke;

    public VoidCallback GetCallback() => new(ToIntPtr(), entry);

    public static implicit operator VoidCallback(VoidCallbackWrapperBase wrapper)
    {
        ArgumentNullException.ThrowIfNull(wrapper);
        return wrapper.GetCallback();
    }

    /// <summary>Called by native code.</summary>
    public static void Invoke(nint token) => Deliver<VoidCallbackWrapperBase>(token, static w => w.OnInvoke());

    protected abstract void OnInvoke();
}
