namespace Modules.Orvel.InteropServices.PInvoke;

[Flags]
public enum CallbackWrapperOptions
{
    /// <summary>The callback can be called any number of times, until it is disposed of.</summary>
    None = 0,
    /// <summary>The callback can be called only once, and is then disposed of automatically.</summary>
    Transient = 1,
    Default = Transient,
}
