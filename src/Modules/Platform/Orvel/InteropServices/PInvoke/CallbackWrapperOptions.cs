namespace Modules.Orvel.InteropServices.PInvoke;

[Flags]
public enum CallbackWrapperOptions
{
    /// Lives until it is disposed of.
    None = 0,
    /// Delivers once, and is then free to go.
    Transient = 1,
    Default = Transient,
}
