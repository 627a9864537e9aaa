using System.Diagnostics.CodeAnalysis;

namespace Brakkel.Engine;

/// What can be destroyed while others still hold it: scene objects and their components.
public abstract class Mortal
{
    /// True from the very call that destroys it, even though it disappears at the end of the frame.
    internal bool IsGone { get; set; }
}

public static class Existence
{
    /// The one way to ask whether something is still there: false for null and for what has been destroyed.
    /// Works on anything, so that a component can be asked through its interface.
    public static bool Exists([NotNullWhen(true)] this object? thing) => thing is not null and not Mortal { IsGone: true };
}
