using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using Brakkel.Engine;

namespace Assertions;

public static class Assert
{
    [DebuggerHidden]
    public static void IsTrue([DoesNotReturnIf(false)] bool condition, string message)
    {
        if (!condition)
            Throw(message);
    }

    /// <summary>Destroyed scene objects count as null, too.</summary>
    [DebuggerHidden]
    public static void IsNull(object? obj, string message) => IsTrue(!obj.Exists(), message);

    [DebuggerHidden]
    public static void IsNotNull([NotNull] object? obj, string message) => IsTrue(obj.Exists(), message);

    [DebuggerHidden]
    public static void AreEquals(int actual, int expected, string message) => IsTrue(actual == expected, message);

    [DebuggerHidden, DoesNotReturn]
    public static void Throw(string message) => throw new AssertionException(message);
}
